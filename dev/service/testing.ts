import { signatureOf, type SignValue } from './signature.ts'

export const identity = {
  deviceId: 'desk-1',
  devicePlatform: '6',
  deviceType: 'Windows 10.0.26100',
  clientVersion: '4',
  channel: 'Desktop website',
}

/** The headers with which the desktop build signs a call. */
export function signedHeaders(token: string, signValues: readonly SignValue[] = []) {
  const signed = { token, timestamp: Date.now(), devicePlatform: '6', lang: 'en' }
  return {
    ...identity,
    timezone: 'Europe/Stockholm',
    smId: '',
    sign: signatureOf(signed, signValues),
    token,
    timestamp: String(signed.timestamp),
    lang: signed.lang,
  }
}

interface TestReply<Data> {
  status: number
  rCode: number
  data: Data
}

/** Calls the service as the client does; without own headers the calls are signed. */
export function clientOf(apiUrl: string, token = '', ownHeaders?: Record<string, string>) {
  async function send<Data>(method: string, path: string, body: unknown, sign: SignValue[]) {
    const reply = await fetch(apiUrl + path, {
      method,
      headers: {
        ...(ownHeaders ?? signedHeaders(token, sign)),
        ...(body === undefined ? {} : { 'Content-Type': 'application/json' }),
      },
      body: JSON.stringify(body),
    })
    return { status: reply.status, ...((await reply.json()) as object) } as TestReply<Data>
  }
  return {
    get: <Data>(path: string, query: Record<string, string> = {}) =>
      send<Data>('GET', `${path}?${new URLSearchParams(query).toString()}`, undefined, []),
    post: <Data>(path: string, body?: unknown, ...sign: SignValue[]) =>
      send<Data>('POST', path, body, sign),
  }
}

export type TestClient = ReturnType<typeof clientOf>
