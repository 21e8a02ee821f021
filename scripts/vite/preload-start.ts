import type { Plugin } from 'vite'

const BASE = '<base href="/" />'

/**
 * Lets the browser fetch the code and the texts of the first screen together with the script that starts
 * it, and the fonts before any text asks for them.
 */
export function preloadStart(chunkName: string, fontNames: readonly string[]): Plugin {
  let base = '/'
  const link = (kind: string, file: string) => `<link ${kind} crossorigin href="${base}${file}">`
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
        const fonts = fontNames.map((name) => {
          const file = Object.keys(bundle).find((path) => path.includes(`/${name}-`))
          if (!file) throw new Error(`The start page needs the font "${name}"`)
          return link('rel="preload" as="font"', file)
        })
        const code = [start.fileName, ...start.imports]
          .filter((file) => file !== entry?.fileName)
          .map((file) => link('rel="modulepreload"', file))
        const texts = chunks.flatMap(({ name, fileName }) => {
          const [, locale] = /^texts-(.+)$/.exec(name) ?? []
          return locale ? [[locale, base + fileName]] : []
        })
        const ownTexts = `<script>(${String(preloadTexts)})(${JSON.stringify(Object.fromEntries(texts))})</script>`
        // As early as can be, but relative addresses need the document's base before them.
        return html.replace(BASE, [BASE, ...code, ownTexts, ...fonts].join('\n    '))
      },
    },
  }
}

/**
 * Runs in the start page, by its text alone. Most people read Kivo in their browser's language; whoever
 * has chosen another one gets its texts a moment later.
 */
function preloadTexts(files: Record<string, string>) {
  const { language } = navigator
  const href = files[language] ?? files[language.split('-')[0]!]
  if (!href) return
  const link = document.createElement('link')
  document.head.append(Object.assign(link, { rel: 'modulepreload', crossOrigin: '', href }))
}
