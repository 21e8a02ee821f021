export const MAX_EMAIL_COUNT = 30

/** Whether a pasted text is more than one address. */
export const isList = (text: string) => /[,;\s]/.test(text)

/** The list with the addresses of a text behind it, each once. */
export function withAddresses(list: readonly string[], text: string): readonly string[] {
  const added = text.split(/[,;\s]+/).filter(Boolean)
  return [...new Set([...list, ...added])]
}
