import { mkdir, rm, writeFile } from 'node:fs/promises'
import { dirname, join, resolve } from 'node:path'
import type { Plugin } from 'vite'

/**
 * Puts the source maps beside the pages' folder instead of into it, so that they are at hand for the
 * crash reports and never served.
 */
export function sourceMapsAside(): Plugin {
  let folder = ''
  return {
    name: 'kivo:source-maps',
    apply: 'build',
    configResolved: ({ root, build }) => {
      folder = `${resolve(root, build.outDir)}-maps`
    },
    generateBundle: {
      order: 'post',
      async handler(_, bundle) {
        await rm(folder, { recursive: true, force: true })
        for (const file of Object.values(bundle)) {
          if (file.type !== 'asset' || !file.fileName.endsWith('.map')) continue
          const path = join(folder, file.fileName)
          await mkdir(dirname(path), { recursive: true })
          await writeFile(path, file.source)
          delete bundle[file.fileName]
        }
      },
    },
  }
}
