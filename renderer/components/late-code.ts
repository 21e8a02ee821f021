import { hasFile } from '../lib/requests/get-file.ts'
import { hasOpenWork } from '../stores/open-work.ts'

/**
 * Loads the page anew, unless work would be lost or the site can't be reached. After a release, the site may no
 * longer have the code that belongs to this page, and only a new page can load it.
 */
export async function reloadIfReachable(): Promise<void> {
  const isReachable = await hasFile(window.location.href)
  if (isReachable && !hasOpenWork()) window.location.reload()
}
