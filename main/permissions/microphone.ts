import { shell, systemPreferences } from 'electron'
import type { BridgeResult } from '../../bridge/api.ts'
import { toErrorMessage } from '../error-message.ts'
import { handleCall } from '../ipc.ts'
import { restartApp } from '../restart.ts'

const MAC_PRIVACY_PANE =
  'x-apple.systempreferences:com.apple.settings.PrivacySecurity.extension?Privacy'

const hasSystemGrant = () => process.platform === 'darwin' || process.platform === 'win32'

const getMicStatus = (): string =>
  hasSystemGrant() ? systemPreferences.getMediaAccessStatus('microphone') : 'unknown'

/** Whether the system lets the application use the microphone. */
export const micAccessGranted = () => !hasSystemGrant() || getMicStatus() === 'granted'

export function micSettingsUrl(platform: string, systemVersion: string): string {
  if (platform === 'win32') return 'ms-settings:privacy-microphone'
  if (platform !== 'darwin') return ''
  return Number.parseInt(systemVersion, 10) >= 13
    ? `${MAC_PRIVACY_PANE}_Microphone`
    : 'x-apple.systempreferences:com.apple.preference.security?Privacy_Microphone'
}

export function registerMicrophoneIpc() {
  handleCall('micStatus', getMicStatus)
  handleCall('micRequest', requestAccess)
  handleCall('micOpenSettings', openSystemSettings)
  handleCall('micRestart', () => (restartApp() ? { ok: true } : { ok: false, error: 'busy' }))
}

async function requestAccess(): Promise<BridgeResult> {
  try {
    if (process.platform === 'darwin' && getMicStatus() === 'not-determined') {
      await systemPreferences.askForMediaAccess('microphone')
    }
    return { ok: true, status: getMicStatus() }
  } catch (failure) {
    console.error('[mic] requestAccess failed:', failure)
    return { ok: false, status: getMicStatus(), error: toErrorMessage(failure) }
  }
}

async function openSystemSettings(): Promise<BridgeResult> {
  const url = micSettingsUrl(process.platform, process.getSystemVersion())
  if (!url) return { ok: false, error: 'unsupported-platform' }
  try {
    await shell.openExternal(url)
    return { ok: true }
  } catch (failure) {
    console.error('[mic] openSystemSettings failed:', failure)
    const isOpen = process.platform === 'darwin' && (await canOpen(MAC_PRIVACY_PANE))
    return isOpen ? { ok: true } : { ok: false, error: toErrorMessage(failure) }
  }
}

const canOpen = (url: string) =>
  shell.openExternal(url).then(
    () => true,
    () => false,
  )
