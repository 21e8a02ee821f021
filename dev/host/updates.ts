import { EventEmitter } from 'node:events'
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { app } from './app.ts'

// What a packaged application has on disk for its updates, and macOS's part of installing them.

export const resourcesFolder = join(app.getPath('userData'), 'resources')

export function writeUpdateSettings() {
  mkdirSync(resourcesFolder, { recursive: true })
  writeFileSync(join(resourcesFolder, 'app-update.yml'), 'updaterCacheDirName: kivo-updater\n')
}

class AutoUpdater extends EventEmitter {
  #feed: { url: string; headers?: Record<string, string> } = { url: '' }

  setFeedURL(feed: { url: string; headers?: Record<string, string> }) {
    this.#feed = feed
  }

  /** Fetches what the feed names, as the system does before it installs. */
  async checkForUpdates() {
    try {
      const { headers } = this.#feed
      const feed = await fetch(this.#feed.url, { headers })
      const { url } = (await feed.json()) as { url: string }
      await (await fetch(url, { headers })).arrayBuffer()
      this.emit('update-downloaded')
    } catch (error) {
      this.emit('error', error)
    }
  }

  quitAndInstall() {
    this.emit('before-quit-for-update')
    app.quit()
  }
}

export const autoUpdater = new AutoUpdater()
