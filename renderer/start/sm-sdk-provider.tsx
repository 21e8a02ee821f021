import { trackBi } from 'kivo-shared/analytics/tracker.ts'
import { lsSmid } from 'kivo-shared/storage.ts'
import { useEffect } from 'react'
import { runIdleTask } from '../lib/idle.ts'

type FingerprintSettings = NonNullable<typeof KIVO_SETTINGS.fingerprint>

interface FingerprintSdk {
  ready: (callback: () => void) => void
  getDeviceId?: () => unknown
}

/** Loads the device-fingerprint service where it is set up, and keeps the id that it gives. */
export function SmSdkProvider() {
  useEffect(() => {
    const settings = KIVO_SETTINGS.fingerprint
    // Without its digest, a script of another firm could be anything.
    if (!settings?.organization || !settings.integrity) return
    return runIdleTask(() => loadFingerprintSdk(settings), { timeout: 3000 })
  }, [])
  return null
}

function loadFingerprintSdk(settings: FingerprintSettings): void {
  const { organization, publicKey, staticHost, proxyHost, integrity, globals } = settings
  const page = window as unknown as Record<string, unknown>

  // What the script looks for in the page when it runs; it takes the place of the stand-in.
  const callbacks: (() => void)[] = []
  const standIn: FingerprintSdk = { ready: (callback) => callbacks.push(callback) }
  page[globals.readyCallbacks] = callbacks
  page[globals.sdk] = standIn
  page[globals.config] = {
    organization,
    appId: 'recorder',
    publicKey,
    staticHost,
    protocol: 'https',
    apiHost: `//${proxyHost}/recorder/v3/profile/web`,
  }

  const sdk = () => page[globals.sdk] as FingerprintSdk
  const script = document.createElement('script')
  script.src = `https://${staticHost}/dist/web/v3.0.0/fp.min.js`
  script.integrity = integrity
  script.crossOrigin = 'anonymous'
  script.onload = () => sdk().ready(() => keepDeviceId(sdk().getDeviceId?.()))
  script.onerror = () => console.error('[SmSdkProvider] The fingerprint script was not loaded.')
  document.head.append(script)
}

function keepDeviceId(smid: unknown): void {
  if (typeof smid !== 'string' || !smid) return
  lsSmid.set(smid)
  trackBi('ClientData', { extras: { smid } })
}
