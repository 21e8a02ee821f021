/** Longer than any address: nobody reads it, and the browser could be busy with it for seconds. */
const ENDLESS_WORD = /(?<![!-~])[!-~]{4000,}/g

/** What stands in such words means nothing. */
export const escapeEndlessWords = (markdown: string): string =>
  markdown.replace(ENDLESS_WORD, (word) => word.replace(/[!-/:-@[-`{-~]/g, '\\$&'))

/** With kerning, such a word is measured anew for each of its lines. */
export const kerningFor = (...texts: (string | undefined)[]) =>
  texts.some((text) => text && text.search(ENDLESS_WORD) >= 0)
    ? ({ fontKerning: 'none' } as const)
    : undefined
