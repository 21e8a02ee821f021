import type {
  BridgeResult,
  CloseGuardBridge,
  MicBridge,
  UpdateBridge,
} from '../../../bridge/api.ts'
import { getCookie } from 'kivo-shared/cookie.ts'
import { defaultLocale, isLocale, LOCALE_COOKIE } from 'kivo-shared/locales.ts'
import { createStorage } from 'kivo-shared/storage.ts'
import type { LocalePreference, RuntimeBridge } from './runtime-bridge.ts'

const COOKIE_ONE_YEAR_SECONDS = 365 * 24 * 60 * 60
/** Left by an earlier web site, whose users keep English until they choose a language. */
const OLD_LOGGED_COOKIE_NAME = 'old_logged'

const noop = () => {}
const never = () => noop
const done = () => Promise.resolve()

export function createWebBridge(): RuntimeBridge {
  return {
    runtime: 'web',
    capabilities: {
      nativeDownload: false,
      desktopAuth: false,
      autoUpdate: false,
      microphoneAccess: false,
    },
    system: null,
    download({ url, filename }) {
      const link = document.createElement('a')
      link.href = url
      link.rel = 'noopener'
      if (filename) link.download = filename
      document.body.append(link)
      link.click()
      link.remove()
      return Promise.resolve({ ok: true })
    },
    openLoginUrl(url) {
      window.location.href = url
      return Promise.resolve({ ok: true })
    },
    onDeepLink: never,
    setWindowPreset: done,
    getStableDeviceId,
    localePreference: webLocalePreference,
    update: webUpdateBridge,
    closeGuard: webCloseGuardBridge,
    environment: null,
    biSdkLogEnabled: false,
    mic: webMicBridge,
  }
}

const storedDeviceId = createStorage('app_device_id')

function getStableDeviceId(): Promise<string> {
  const stored = storedDeviceId.get()
  if (stored) return Promise.resolve(stored)

  const id = crypto.randomUUID()
  storedDeviceId.set(id)
  return Promise.resolve(id)
}

const webLocalePreference: LocalePreference = {
  get() {
    if (getCookie(OLD_LOGGED_COOKIE_NAME) !== undefined) {
      writeCookie(OLD_LOGGED_COOKIE_NAME, '', 0)
      writeCookie(LOCALE_COOKIE, defaultLocale)
      return defaultLocale
    }
    const locale = getCookie(LOCALE_COOKIE)
    return isLocale(locale) ? locale : null
  },
  set: (locale) => writeCookie(LOCALE_COOKIE, locale),
}

function writeCookie(name: string, value: string, maxAge = COOKIE_ONE_YEAR_SECONDS) {
  document.cookie = `${name}=${value}; path=/; max-age=${maxAge}; samesite=lax; secure`
}

const updateUnsupported = (): Promise<BridgeResult> =>
  Promise.resolve({ ok: false, error: 'autoUpdate not supported on web' })

const webUpdateBridge: UpdateBridge = {
  getState: () => Promise.resolve({ status: 'idle' }),
  check: updateUnsupported,
  download: updateUnsupported,
  install: updateUnsupported,
  onStateChange: never,
}

/** Makes the browser ask before the page is left; one function, so that it is registered once. */
function handleWebBeforeUnload(event: BeforeUnloadEvent) {
  event.preventDefault()
}

const webCloseGuardBridge: CloseGuardBridge = {
  setEnabled(enabled) {
    if (enabled) window.addEventListener('beforeunload', handleWebBeforeUnload)
    else window.removeEventListener('beforeunload', handleWebBeforeUnload)
    return Promise.resolve()
  },
  confirmClose: done,
  onCloseRequested: never,
}

const webMicBridge: MicBridge = {
  getStatus: queryWebMicStatus,
  // The browser asks the user itself once recording starts.
  requestAccess: async () => ({ ok: true, status: await queryWebMicStatus() }),
  openSystemSettings: () => Promise.resolve({ ok: false, error: 'unsupported-on-web' }),
  restartApp() {
    window.location.reload()
    return Promise.resolve({ ok: true })
  },
}

async function queryWebMicStatus(): Promise<string> {
  try {
    const { state } = await navigator.permissions.query({ name: 'microphone' })
    return state === 'prompt' ? 'not-determined' : state
  } catch {
    return 'unknown'
  }
}
