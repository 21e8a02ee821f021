/**
 * A text that is still being written, without marks of bold type that would show for as long as their
 * other half is missing.
 */
export function closeBold(text: string): string {
  const isCode = (text.match(/^ *```/gm) ?? []).length % 2 === 1
  if (isCode) return text
  const lastLine = text.slice(text.lastIndexOf('\n') + 1)
  const line = lastLine.replace(/\s*\**$/, '')
  const marks = line.replaceAll(/`[^`]*`/g, '').match(/\*\*/g) ?? []
  return text.slice(0, text.length - lastLine.length) + line + (marks.length % 2 ? '**' : '')
}
