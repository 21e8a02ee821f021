import type { Plugin } from 'vite'

const BASE = '<base href="/" />'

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
      handler(html, { bundle = {} }) {
        const chunks = Object.values(bundle).filter((file) => file.type === 'chunk')
        const start = chunks.find((chunk) => chunk.name === chunkName)
        const entry = chunks.find((chunk) => chunk.isEntry)
        if (!start || !html.includes(BASE)) {
          throw new Error(`The start page needs ${BASE} and a chunk called "${chunkName}"`)
        }
        const links = [start.fileName, ...start.imports]
          .filter((file) => file !== entry?.fileName)
          .map((file) => `\n    <link rel="modulepreload" crossorigin href="${base}${file}">`)
        // As early as can be, but relative addresses need the document's base before them.
        return html.replace(BASE, BASE + links.join(''))
      },
    },
  }
}
