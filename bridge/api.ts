/** The types that shell, bridge and page share. Nothing here may import `electron`. */

export const RUNTIME_ENVIRONMENT_IDS = ['production', 'staging', 'mock'] as const
export type RuntimeEnvironment = (typeof RUNTIME_ENVIRONMENT_IDS)[number]

export function isRuntimeEnvironment(value: unknown): value is RuntimeEnvironment {
  return RUNTIME_ENVIRONMENT_IDS.some((id) => id === value)
}

/** The names of the environments that developers can switch to. */
export const ENVIRONMENT_LABELS: Record<RuntimeEnvironment, string> = {
  production: 'Production',
  staging: 'Staging',
  mock: 'Mock',
}

export type WindowPreset = 'login' | 'workbench'

export interface BridgeResult {
  ok: boolean
  error?: string
  path?: string
  canceled?: boolean
  status?: string
}

export interface DownloadRequest {
  url: string
  filename?: string
}

export interface DesktopSystemInfo {
  platform: string
  osVersion: string
}

export interface BridgeCapabilities {
  nativeDownload: boolean
  desktopAuth: boolean
  autoUpdate: boolean
  microphoneAccess: boolean
}

export interface UpdateVersionInfo {
  version: string
  releaseDate?: string
  releaseNotes?: string
  buildNumber?: number
  minimalBuildNumber?: number
}

type UpdateStatus =
  'idle' | 'checking' | 'available' | 'downloading' | 'ready' | 'installing' | 'error'

export interface UpdateProgress {
  percent: number
  bytesPerSecond: number
  transferred: number
  total: number
}

export interface UpdateState {
  status: UpdateStatus
  currentVersion?: string
  currentBuild?: number
  signature?: string
  info?: UpdateVersionInfo
  progress?: UpdateProgress
  error?: { stage: 'download' | 'install'; message?: string }
  upgradeConfirmedVersion?: string
}

export type Unsubscribe = () => void

export interface UpdateBridge {
  getState: () => Promise<UpdateState>
  check: () => Promise<BridgeResult>
  download: () => Promise<BridgeResult>
  install: () => Promise<BridgeResult>
  onStateChange: (listener: (state: UpdateState) => void) => Unsubscribe
}

export interface MicBridge {
  getStatus: () => Promise<string>
  requestAccess: () => Promise<BridgeResult>
  openSystemSettings: () => Promise<BridgeResult>
  restartApp: () => Promise<BridgeResult>
}

export interface EnvironmentBridge {
  current: RuntimeEnvironment
  onSwitchRequested: (handler: (target: RuntimeEnvironment) => void) => Unsubscribe
  applySwitch: (target: RuntimeEnvironment) => Promise<void>
}

/** How the page is about to end: with the application, or by being loaded again. */
export type WayOut = 'quit' | 'reload'

export interface CloseGuardBridge {
  setEnabled: (enabled: boolean) => Promise<void>
  confirmClose: () => Promise<void>
  onCloseRequested: (handler: (way: WayOut) => void) => Unsubscribe
}

/** The object that the bridge script publishes as `kivoDesktop`. */
export interface KivoDesktop {
  system: DesktopSystemInfo
  capabilities: BridgeCapabilities
  download: (request: DownloadRequest) => Promise<BridgeResult>
  openLoginUrl: (url: string) => Promise<BridgeResult>
  onDeepLink: (handler: (url: string) => void) => Unsubscribe
  setWindowPreset: (preset: WindowPreset) => Promise<void>
  getStableDeviceId: () => Promise<string>
  update: UpdateBridge
  mic: MicBridge
  environment: EnvironmentBridge | null
  closeGuard: CloseGuardBridge
  biSdkLogEnabled: boolean
}
