import { hasFile } from '../lib/requests/get-file.ts'
import { hasOpenWork } from '../stores/open-work.ts'

/**
 * Loads the page anew, unless work would be lost or the site can't be reached; returns whether it does. After a
 * release, the site may no longer have the code that belongs to this page, and only a new page can load it.
 */
export async function reloadIfReachable(): Promise<boolean> {
  const isReachable = await hasFile(window.location.href)
  if (!isReachable || hasOpenWork()) return false
  window.location.reload()
  return true
}
