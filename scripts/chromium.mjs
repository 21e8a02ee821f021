import { accessSync, constants, statSync } from 'node:fs'
import { delimiter, join } from 'node:path'

// The programs themselves: Debian's `chromium` on PATH is a wrapper that adds flags of its own.
const PLACES = [
  '/usr/lib/chromium/chromium',
  '/usr/lib/chromium-browser/chromium-browser',
  '/usr/lib64/chromium-browser/chromium-browser',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
]
// Edge comes with Windows.
const WINDOWS_PLACES = [
  'Google/Chrome/Application/chrome.exe',
  'Microsoft/Edge/Application/msedge.exe',
]
const NAMES = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome']

/** The browser named in KIVO_CHROMIUM, or else the first on this machine; null without one. */
export function findChromium() {
  const named = process.env.KIVO_CHROMIUM
  if (named) return isProgram(named) ? named : null
  const { PATH = '', ProgramFiles, 'ProgramFiles(x86)': ProgramFiles86 } = process.env
  const within = (names, folders) =>
    names.flatMap((name) => folders.filter(Boolean).map((folder) => join(folder, name)))
  const onWindows = within(WINDOWS_PLACES, [ProgramFiles, ProgramFiles86])
  const onPath = within(NAMES, PATH.split(delimiter))
  return [...PLACES, ...onWindows, ...onPath].find(isProgram) ?? null
}

/** Returns the browser that `findChromium` finds, and throws when there is none. */
export function chromiumProgram() {
  const program = findChromium()
  if (program) return program
  throw new Error(
    "Kivo's window needs Chromium. Install it, or name its program in the variable KIVO_CHROMIUM.",
  )
}

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK)
    return statSync(path).isFile()
  } catch {
    return false
  }
}
