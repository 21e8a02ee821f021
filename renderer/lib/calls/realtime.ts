import type { TokenDetails, TokenRequest } from 'ably'
import { env } from '../env.ts'
import { getHeaders } from '../requests/headers.ts'

/** Signed afresh each time, so that a renewal goes with the sign-in of that moment. */
export async function requestRealtimeToken(): Promise<TokenRequest | TokenDetails | string> {
  const headers = await getHeaders()
  const reply = await fetch(`${env.apiBaseUrl}/api/ably/auth`, { method: 'POST', headers })
  if (!reply.ok) throw new Error(`The realtime token was refused: HTTP ${reply.status}`)
  const isJson = reply.headers.get('content-type')?.includes('application/json')
  return isJson ? ((await reply.json()) as TokenRequest | TokenDetails) : reply.text()
}
