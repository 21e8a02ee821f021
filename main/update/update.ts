import { app } from 'electron'
import { closeGuard } from '../close-guard/close-guard.ts'
import { handleCall, sendEvent } from '../ipc.ts'
import { userDataFile } from '../json-file.ts'
import { getPackageSignature, getUpdaterConfig } from '../settings.ts'
import { toUpdatePlatform } from './feed.ts'
import { createFileUpdaterPersistence } from './pending-install.ts'
import { createUpdateService } from './update-service.ts'

export function setupAutoUpdater() {
  if (!app.isPackaged) {
    const currentVersion = app.getVersion()
    const signature = getPackageSignature()
    const refuse = () => ({ ok: false, error: 'autoUpdate requires a packaged app' })
    handleCall('updateGetState', () => ({ status: 'idle', currentVersion, signature }))
    handleCall('updateCheck', refuse)
    handleCall('updateDownload', refuse)
    handleCall('updateInstall', refuse)
    return
  }

  if (!getUpdaterConfig().apiBaseUrl) {
    console.error(
      '[updater] 更新检查地址未配置（release 变体要求构建期内联 NEXT_PUBLIC_API_BASE_URL），自动更新未启用',
    )
    return
  }
  const service = startService()
  handleCall('updateGetState', async () => (await service).getState())
  handleCall('updateCheck', async () => (await service).check())
  handleCall('updateDownload', async () => (await service).download())
  handleCall('updateInstall', async () => (await service).install())
}

async function startService() {
  // The update engine is larger than the shell itself, so the window doesn't wait for it.
  const [{ autoUpdater }, { createUpdaterClient }] = await Promise.all([
    import('electron-updater'),
    import('./updater-client.ts'),
  ])
  const { apiBaseUrl, channel, currentBuild } = getUpdaterConfig()
  const currentVersion = app.getVersion()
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
    signature: getPackageSignature(),
    sendState: (state) => sendEvent('updateStateChanged', state),
  })
  service.start()
  return service
}
