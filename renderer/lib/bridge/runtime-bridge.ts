import type {
  BridgeCapabilities,
  BridgeResult,
  CloseGuardBridge,
  DesktopSystemInfo,
  DownloadRequest,
  EnvironmentBridge,
  MicBridge,
  Unsubscribe,
  UpdateBridge,
  WindowPreset,
} from '../../../bridge/api.ts'
import type { Locale } from 'kivo-shared/locales.ts'

/** The interface language that the user chose. */
export interface LocalePreference {
  get: () => Locale | null
  set: (locale: Locale) => void
}

/** The one way from the interface to its platform, alike in the shell's window and in a browser. */
export interface RuntimeBridge {
  runtime: 'desktop' | 'web'
  capabilities: BridgeCapabilities
  system: DesktopSystemInfo | null
  download: (request: DownloadRequest) => Promise<BridgeResult>
  openLoginUrl: (url: string) => Promise<BridgeResult>
  onDeepLink: (handler: (url: string) => void) => Unsubscribe
  setWindowPreset: (preset: WindowPreset) => Promise<void>
  getStableDeviceId: () => Promise<string>
  localePreference: LocalePreference
  update: UpdateBridge
  closeGuard: CloseGuardBridge
  /** Only where the shell can switch its environment. */
  environment: EnvironmentBridge | null
  biSdkLogEnabled: boolean
  mic: MicBridge
}
