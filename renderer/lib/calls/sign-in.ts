import type { ApiEnvelope } from 'kivo-shared/api/envelope.ts'
import type {
  CreateDesktopLoginRequest,
  DesktopLoginReply,
  DesktopLoginRequest,
  DesktopLoginSession,
  DesktopLoginStatus,
} from 'kivo-shared/api/sign-in.ts'
import { DesktopAuthBusinessError } from '../requests/errors.ts'
import type { DesktopLoginIdentity } from '../requests/desktop-login-identity.ts'
import { neededText, record } from './readers.ts'

const readLogin = record<DesktopLoginReply>({ token: neededText })
const readSession = record<DesktopLoginSession>({
  flowId: neededText,
  loginUrl: neededText,
  pollToken: neededText,
})

const REQUEST_TIMEOUT_MS = 15_000

export interface DesktopAuthApi {
  createSession: (input: CreateDesktopLoginRequest) => Promise<DesktopLoginSession>
  pollSession: (flowId: string, pollToken: string) => Promise<DesktopLoginStatus>
  login: (input: DesktopLoginRequest) => Promise<DesktopLoginReply>
}

/** The three calls of a desktop sign-in: nobody is signed in yet, so they carry no signature. */
export function createHttpAuthApi(
  baseUrl: string,
  client: DesktopLoginIdentity,
  fetchImpl: typeof fetch = (...args) => fetch(...args),
): DesktopAuthApi {
  async function call<Data>(path: string, init: RequestInit = {}): Promise<Data> {
    const response = await fetchImpl(baseUrl + path, {
      ...init,
      headers: { ...(init.body != null && { 'Content-Type': 'application/json' }), ...client },
      signal: AbortSignal.timeout(REQUEST_TIMEOUT_MS),
    })
    // The query holds the poll token, which no log may see.
    const name = path.split('?')[0]
    if (!response.ok) throw new Error(`desktop auth api ${name} failed: HTTP ${response.status}`)

    const { rCode, msg = '', data } = (await response.json()) as ApiEnvelope<Data>
    if (rCode !== 0) throw new DesktopAuthBusinessError(rCode, msg)
    return data as Data
  }

  const post = (path: string, body: object) =>
    call<unknown>(path, { method: 'POST', body: JSON.stringify(body) })

  return {
    createSession: (input) => post('/api/auth/desktopLogin/create', input).then(readSession),
    pollSession: (flowId, pollToken) => {
      const query = `flowId=${encodeURIComponent(flowId)}&pollToken=${encodeURIComponent(pollToken)}`
      return call(`/api/auth/desktopLogin/status?${query}`)
    },
    login: (input) => post('/api/auth/desktopLogin/login', input).then(readLogin),
  }
}
