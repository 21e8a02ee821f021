import type { BrowserWindow } from 'electron'

const PAUSE_MS = 60_000

/**
 * Loads a crashed page again, at most once a minute. One that crashes again so soon may do so because
 * of what it shows, so it begins anew with `loadStart`.
 */
export function reviveCrashedPage(window: BrowserWindow, loadStart: () => void) {
  const page = window.webContents
  let lastRevival = -PAUSE_MS
  page.on('render-process-gone', (_event, { reason }) => {
    console.error('[main] render-process-gone:', reason)
    const pause = Math.max(0, lastRevival + PAUSE_MS - performance.now())
    setTimeout(() => {
      // The user may have closed or reloaded it meanwhile.
      if (window.isDestroyed() || !page.isCrashed()) return
      lastRevival = performance.now()
      if (pause > 0) loadStart()
      else page.reload()
    }, pause)
  })
}
