import { type AppUpdater, Provider, type ResolvedUpdateFileInfo } from 'electron-updater'
import type { ProviderRuntimeOptions } from 'electron-updater/out/providers/Provider'
import { type KivoUpdateInfo, toUpdateInfo } from './feed.ts'

interface FeedOptions {
  url: string
  currentVersion: string
}

/** Lets the update engine read the service's own feed. */
export class KivoFeedProvider extends Provider<KivoUpdateInfo> {
  constructor(
    private readonly options: FeedOptions,
    _updater: AppUpdater,
    runtimeOptions: ProviderRuntimeOptions,
  ) {
    super(runtimeOptions)
  }

  /** The engine would add an id of its own to the request; the feed takes none. */
  override setRequestHeaders() {}

  async getLatestVersion(): Promise<KivoUpdateInfo> {
    const { url, currentVersion } = this.options
    const body = await this.httpRequest(new URL(url), { Accept: 'application/json' })
    // The running version stands for "no update".
    if (!body) return { version: currentVersion, files: [], releaseDate: '', path: '', sha512: '' }
    return toUpdateInfo(JSON.parse(body))
  }

  resolveFiles(info: KivoUpdateInfo): ResolvedUpdateFileInfo[] {
    return info.files.map((file) => ({ url: new URL(file.url), info: file }))
  }
}
