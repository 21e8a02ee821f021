import { getDevServerUrl } from '../settings.ts'

export const APP_SCHEME = 'app'
export const APP_ORIGIN_URL = `${APP_SCHEME}://kivo/`

/** Whether an address belongs to the interface: its own scheme, or the development server. */
export function isTrustedOrigin(address: string): boolean {
  const origin = originOf(address)
  if (!origin) return false
  const devServer = getDevServerUrl()
  return origin === originOf(APP_ORIGIN_URL) || (!!devServer && origin === originOf(devServer))
}

// `URL.origin` is "null" for a scheme of our own.
function originOf(address: string): string | null {
  if (!URL.canParse(address)) return null
  const { protocol, host } = new URL(address)
  return host && `${protocol}//${host}`
}
