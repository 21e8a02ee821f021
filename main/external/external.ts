import { shell } from 'electron'
import type { BridgeResult } from '../../bridge/api.ts'
import { toErrorMessage } from '../error-message.ts'
import { handleCall } from '../ipc.ts'

export function isExternalHttpUrl(url: string): boolean {
  return URL.canParse(url) && /^https?:$/.test(new URL(url).protocol)
}

export async function openExternalInBrowser(url: string): Promise<BridgeResult> {
  if (!URL.canParse(url)) return { ok: false, error: `Invalid URL: ${url}` }
  const { protocol, href } = new URL(url)
  if (!isExternalHttpUrl(url)) return { ok: false, error: `Blocked protocol: ${protocol}` }
  try {
    await shell.openExternal(href)
    return { ok: true }
  } catch (failure) {
    return { ok: false, error: toErrorMessage(failure) }
  }
}

export function registerOAuthIpc() {
  handleCall('openLoginUrl', (url) => openExternalInBrowser(String(url)))
}
