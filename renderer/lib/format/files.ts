/** "mp3" of ".mp3". */
export const formatNoteType = (type: string) => type.replace('.', '')

const KB = 1024
const MB = 1024 * KB

/** Like 980B, 1.5KB or 12MB. */
export function formatMBSize(bytes: number): string {
  if (bytes < KB) return `${bytes}B`
  return bytes < MB ? `${oneDecimal(bytes / KB)}KB` : `${oneDecimal(bytes / MB)}MB`
}

const oneDecimal = (value: number) => Math.round(value * 10) / 10
