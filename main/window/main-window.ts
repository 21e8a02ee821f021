import { join } from 'node:path'
import { BrowserWindow, type WebContents } from 'electron'
import { APP_ORIGIN_URL, isTrustedOrigin } from '../app-scheme/trusted-origin.ts'
import { attachDeepLinkTarget } from '../deep-link/deep-link.ts'
import { getCurrentEnvironment } from '../environment/environment.ts'
import { isExternalHttpUrl, openExternalInBrowser } from '../external/external.ts'
import { setMainWindow } from '../ipc.ts'
import { getDevServerUrl, isPackagedDebugBuild } from '../settings.ts'
import { reviveCrashedPage } from './crashed-page.ts'
import { applyPreset, getWindowMemory, WINDOW_PRESETS } from './preset.ts'

export function createMainWindow(): BrowserWindow {
  const window = new BrowserWindow({
    ...WINDOW_PRESETS[getWindowMemory().getPreset()],
    autoHideMenuBar: true,
    webPreferences: {
      preload: join(__dirname, '../bridge/index.js'),
      contextIsolation: true,
      nodeIntegration: false,
      sandbox: true,
      additionalArguments: isPackagedDebugBuild() ? [`--kivo-env=${getCurrentEnvironment()}`] : [],
    },
  })
  setMainWindow(window)
  applyPreset(window)
  getWindowMemory().attachWindowStatePersistence(window)
  keepPageInside(window.webContents)
  logPage(window.webContents)
  reviveCrashedPage(window, () => loadInterface(window))
  loadInterface(window)
  if (getDevServerUrl()) window.webContents.openDevTools({ mode: 'detach' })
  attachDeepLinkTarget(window)
  return window
}

/** Nothing but the interface loads in the window; web addresses go to the system's browser. */
function keepPageInside(page: WebContents) {
  page.setWindowOpenHandler(({ url }) => {
    if (isExternalHttpUrl(url)) void openExternalInBrowser(url)
    return { action: 'deny' }
  })
  page.on('will-navigate', (event) => {
    if (isTrustedOrigin(event.url)) return
    event.preventDefault()
    if (isExternalHttpUrl(event.url)) void openExternalInBrowser(event.url)
  })
}

function logPage(page: WebContents) {
  page.on('did-fail-load', (_event, code, description, url) => {
    console.error('[main] did-fail-load:', code, description, url)
  })
  if (process.env.KIVO_DEBUG) {
    page.on('console-message', ({ message }) => console.log('[renderer]', message))
  }
}

function loadInterface(window: BrowserWindow) {
  // A failed load is logged by its own event.
  window.loadURL(getDevServerUrl() ?? APP_ORIGIN_URL).catch(() => {})
}
