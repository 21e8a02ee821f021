import { env } from '../env.ts'

/**
 * The address that the service names for a page outside, such as one to pay on, if this window may go
 * there: over a secure connection, or to the service's own site.
 */
export function outsideAddress(address: string): string {
  const url = URL.parse(address)
  const isSafe = url?.protocol === 'https:' || url?.origin === new URL(env.mainSiteUrl).origin
  if (!url || !isSafe) throw new Error('Not an address that this window may go to')
  return url.href
}
