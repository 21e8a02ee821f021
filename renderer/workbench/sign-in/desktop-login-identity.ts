import type { DesktopSystemInfo } from '../../../bridge/api.ts'

/** The headers by which the service knows a desktop before anyone has signed in. */
export type DesktopLoginIdentity = Record<
  'deviceId' | 'devicePlatform' | 'deviceType' | 'clientVersion' | 'channel',
  string
>

interface DesktopLoginClient {
  deviceId: string
  system: DesktopSystemInfo
  desktopChannel: string
  clientVersion: string
}

export function buildDesktopLoginClient(client: DesktopLoginClient): DesktopLoginIdentity {
  const { deviceId, system, desktopChannel, clientVersion } = client
  const windows = system.platform === 'win32'
  return {
    deviceId,
    devicePlatform: windows ? '6' : '5',
    deviceType: `${windows ? 'Windows' : 'MacOS'} ${system.osVersion}`,
    clientVersion: /^\d{1,9}$/.test(clientVersion) ? clientVersion : '0',
    channel: desktopChannel === 'mas' ? 'Desktop mas' : 'Desktop website',
  }
}
