import type { Plugin } from 'vite'

/** Lets the browser fetch the code of the first screen together with the script that starts it. */
export function preloadStart(chunkName: string): Plugin {
  let base = '/'
  return {
    name: 'kivo:preload-start',
    apply: 'build',
    configResolved: (config) => {
      base = config.base
    },
    transformIndexHtml: {
      order: 'post',
      handler(_html, { bundle = {}, path }) {
        const chunks = Object.values(bundle).filter((file) => file.type === 'chunk')
        const start = chunks.find((chunk) => chunk.name === chunkName)
        const entry = chunks.find((chunk) => chunk.isEntry)
        if (!start) throw new Error(`${path}: there is no chunk called "${chunkName}"`)
        const files = [start.fileName, ...start.imports].filter((file) => file !== entry?.fileName)
        return files.map((file) => ({
          tag: 'link',
          attrs: { rel: 'modulepreload', crossorigin: true, href: base + file },
          injectTo: 'head-prepend' as const,
        }))
      },
    },
  }
}
