import { createHash, randomBytes } from 'node:crypto'
import type { Calls } from './calls.ts'
import { matching, oneOf, text } from './fields.ts'
import { zipOf } from './files/zip.ts'

export interface Release {
  version: string
  buildNumber: number
  /** Builds below this one must update. */
  minimalBuildNumber?: number
  releaseNotes?: string
  /** Tells the feed another digest than the file's own. */
  sha512?: string
}

interface FeedQuery {
  platform: string
  channel: string
  arch: string
  current: string
  currentBuild: string
}

const PAYLOAD_BYTES = 3 * 1024 * 1024

/** The update feed. Until a release is offered, the running version is the newest. */
export function addUpdateFeed(calls: Calls) {
  let offered: Release | undefined
  const archives = new Map<string, Buffer>()

  calls.get<FeedQuery>(
    '/api/desktop/update/getDesktopUpdateResult',
    {
      platform: oneOf('macos', 'windows', 'linux'),
      channel: oneOf('website'),
      arch: oneOf('x64', 'arm64'),
      current: text,
      currentBuild: matching(/^\d+$/, 'a build number'),
    },
    ({ fields: { platform, arch, current, currentBuild }, apiOrigin }) => {
      const release = offered ?? { version: current, buildNumber: Number(currentBuild) }
      const name = `Kivo-${release.version}-${platform}-${arch}`
      const archive = archiveOf(`${name}.zip`, release.version)
      const installer = platform === 'windows' ? `${name}.exe` : `${name}.dmg`
      return {
        version: release.version,
        buildNumber: release.buildNumber,
        minimalBuildNumber: release.minimalBuildNumber ?? 1,
        releaseDate: new Date().toISOString(),
        releaseNotes: release.releaseNotes ?? 'Faster start, and recordings that never get lost.',
        files: [
          {
            url: `${apiOrigin}/releases/${name}.zip`,
            sha512: release.sha512 ?? digestOf(archive),
            size: archive.length,
          },
          { url: `${apiOrigin}/releases/${installer}`, sha512: digestOf(archive), size: 1 },
        ],
      }
    },
    { open: true, bare: true, headers: feedFaults },
  )

  calls.raw('GET', '/releases/:name', ({ req }) => {
    const name = req.param('name') ?? ''
    // Installers are never run here, so any bytes do.
    const archive = /\.(dmg|exe)$/.test(name) ? archiveOf(name, 'latest') : archives.get(name)
    if (!archive) return new Response('No such file', { status: 404 })
    return new Response(new Uint8Array(archive), {
      headers: { 'Content-Type': 'application/zip', 'Content-Length': String(archive.length) },
    })
  })

  function archiveOf(name: string, version: string): Buffer {
    const archive =
      archives.get(name) ??
      zipOf({ 'Kivo/version.txt': Buffer.from(version), 'Kivo/app': randomBytes(PAYLOAD_BYTES) })
    archives.set(name, archive)
    return archive
  }

  return {
    /** The feed names this release from now on; without one, the running version. */
    offer(release?: Release) {
      offered = release
    },
  }
}

function feedFaults(headers: Headers): string[] {
  return headers.get('accept') === 'application/json' ? [] : ['header "accept" is not JSON']
}

function digestOf(file: Buffer): string {
  return createHash('sha512').update(file).digest('base64')
}
