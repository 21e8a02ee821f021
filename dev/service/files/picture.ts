import { escapeXml } from './xml.ts'

const COLOURS = ['#ffe6a8', '#cfe3ff', '#d9f5ce', '#ffd7d8']

/** A whiteboard with one paper for each line. */
export function whiteboardPicture(lines: readonly string[]): Buffer {
  const papers = lines.slice(0, 8).map((line, index) => {
    const x = 60 + (index % 4) * 280
    const y = 60 + Math.floor(index / 4) * 300
    const words = line.split(' ').slice(0, 12)
    const rows = [0, 3, 6, 9].map((start) => words.slice(start, start + 3).join(' '))
    const text = rows
      .map((row, number) => `<text x="20" y="${50 + 36 * number}">${escapeXml(row)}</text>`)
      .join('')
    return (
      `<g transform="translate(${x} ${y}) rotate(${((index * 7) % 5) - 2})">` +
      `<rect width="250" height="220" fill="${COLOURS[index % COLOURS.length]}"/>${text}</g>`
    )
  })
  return Buffer.from(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1200 680" font-family="sans-serif" font-size="24">' +
      `<rect width="1200" height="680" fill="#fbfbf8"/>${papers.join('')}</svg>`,
  )
}
