import { trackBi } from './tracker.ts'

interface UpdateEventBase {
  currentVersion?: string | null
  targetVersion?: string | null
}

interface DownloadEnd {
  failStage?: 'download' | 'install'
  /** Milliseconds since the download started. */
  duration?: number
}

/** Properties that are null or missing are left out. */
export function buildUpdatePayload(
  step: 'check' | 'download' | 'install' | 'confirm',
  base: UpdateEventBase = {},
  result?: string,
  extra: DownloadEnd = {},
) {
  return {
    timestamp: Date.now(),
    businessType: step,
    result,
    contentDataVersion: base.currentVersion ?? undefined,
    key_version: base.targetVersion ?? undefined,
    reason: extra.failStage,
    duration: extra.duration,
  }
}

export const DESKTOP_UPDATE_CHECK_RESULT = (
  result: 'has_update' | 'latest' | 'failed',
  base?: UpdateEventBase,
) => trackBi('DESKTOP_UPDATE_CHECK_RESULT', buildUpdatePayload('check', base, result))

export const DESKTOP_UPDATE_DOWNLOAD_START = (base?: UpdateEventBase) =>
  trackBi('DESKTOP_UPDATE_DOWNLOAD_START', buildUpdatePayload('download', base))

export const DESKTOP_UPDATE_DOWNLOAD_RESULT = (
  result: 'success' | 'failed',
  base?: UpdateEventBase & DownloadEnd,
) => trackBi('DESKTOP_UPDATE_DOWNLOAD_RESULT', buildUpdatePayload('download', base, result, base))

export const DESKTOP_UPDATE_INSTALL_REQUEST = (base?: UpdateEventBase) =>
  trackBi('DESKTOP_UPDATE_INSTALL_REQUEST', buildUpdatePayload('install', base))

export const DESKTOP_UPDATE_RECORDING_INTERCEPT = (base?: UpdateEventBase) =>
  trackBi('DESKTOP_UPDATE_RECORDING_INTERCEPT', buildUpdatePayload('install', base))

export const DESKTOP_UPDATE_UPGRADE_CONFIRMED = (base?: UpdateEventBase) =>
  trackBi('DESKTOP_UPDATE_UPGRADE_CONFIRMED', buildUpdatePayload('confirm', base, 'success'))
