import { app } from 'electron'
import { autoUpdater } from 'electron-updater'
import { closeGuard } from '../close-guard/close-guard.ts'
import { handleCall, sendEvent } from '../ipc.ts'
import { userDataFile } from '../json-file.ts'
import { getPackageSignature, getUpdaterConfig } from '../settings.ts'
import { toUpdatePlatform } from './feed.ts'
import { createFileUpdaterPersistence } from './pending-install.ts'
import { createUpdateService } from './update-service.ts'
import { createUpdaterClient } from './updater-client.ts'

export function setupAutoUpdater() {
  const currentVersion = app.getVersion()
  const signature = getPackageSignature()
  if (!app.isPackaged) {
    const refuse = () => ({ ok: false, error: 'autoUpdate requires a packaged app' })
    handleCall('updateGetState', () => ({ status: 'idle', currentVersion, signature }))
    handleCall('updateCheck', refuse)
    handleCall('updateDownload', refuse)
    handleCall('updateInstall', refuse)
    return
  }

  const { apiBaseUrl, channel, currentBuild } = getUpdaterConfig()
  if (!apiBaseUrl) {
    console.error(
      '[updater] 更新检查地址未配置（settings.mjs 中的 apiBaseUrl 为空），自动更新未启用',
    )
    return
  }
  const service = createUpdateService({
    client: createUpdaterClient({
      apiBaseUrl,
      engine: autoUpdater,
      platform: toUpdatePlatform(process.platform),
      channel,
      arch: process.arch,
      currentVersion,
      currentBuild,
    }),
    persistence: createFileUpdaterPersistence(userDataFile('updater-state.json')),
    closeGuard,
    currentVersion,
    currentBuild,
    signature,
    sendState: (state) => sendEvent('updateStateChanged', state),
  })
  handleCall('updateGetState', service.getState)
  handleCall('updateCheck', service.check)
  handleCall('updateDownload', service.download)
  handleCall('updateInstall', service.install)
  service.start()
}
