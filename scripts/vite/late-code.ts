import type { Plugin } from 'vite'

/** Lets `renderer/lib/load-code.ts` load the code of each `import()`, in place of Vite's own helper. */
export function lateCode(): Plugin {
  return {
    name: 'kivo:late-code',
    apply: 'build',
    enforce: 'pre',
    load: (id) =>
      id === '\0vite/preload-helper.js'
        ? `export { loadCode as __vitePreload } from '/lib/load-code.ts'`
        : null,
  }
}
