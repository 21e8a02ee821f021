import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

// The programs themselves: Debian's `chromium` on PATH is a wrapper that adds flags of its own.
const PLACES = [
  '/usr/lib/chromium/chromium',
  '/usr/lib/chromium-browser/chromium-browser',
  '/usr/lib64/chromium-browser/chromium-browser',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
]
const NAMES = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome']

const INSTALL =
  process.platform === 'darwin'
    ? 'brew install --cask chromium'
    : `${process.getuid?.() === 0 ? '' : 'sudo '}apt-get install chromium`

/** The browser that shows Kivo's window: the one named, Debian's, or the first on PATH. */
export function findChromium(named?: string): string {
  const folders = (process.env.PATH ?? '').split(delimiter)
  const candidates = named
    ? [named]
    : [...PLACES, ...NAMES.flatMap((name) => folders.map((folder) => join(folder, name)))]
  const found = candidates.find(isExecutable)
  if (found) return found

  throw new Error(
    named
      ? `There is no program at ${named} to show the window with.`
      : `Kivo's window needs Chromium, which isn't on this machine. Install it with: ${INSTALL}`,
  )
}

function isExecutable(path: string) {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}
