import { zipOf } from './zip.ts'

export interface Text {
  title: string
  paragraphs: readonly string[]
}

export function textFile({ title, paragraphs }: Text): Buffer {
  return Buffer.from([title, ...paragraphs].join('\n\n'))
}

export function wordFile({ title, paragraphs }: Text): Buffer {
  const office = 'http://schemas.openxmlformats.org'
  const declaration = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>'
  const paragraph = (text: string, properties = '') =>
    `<w:p><w:r>${properties}<w:t xml:space="preserve">${escapeXml(text)}</w:t></w:r></w:p>`
  const body = [
    paragraph(title, '<w:rPr><w:b/><w:sz w:val="36"/></w:rPr>'),
    ...paragraphs.map((text) => paragraph(text)),
  ]
  return zipOf({
    '[Content_Types].xml': Buffer.from(
      `${declaration}<Types xmlns="${office}/package/2006/content-types">` +
        '<Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/>' +
        '<Override PartName="/word/document.xml" ContentType="application/vnd.openxmlformats-officedocument.wordprocessingml.document.main+xml"/>' +
        '</Types>',
    ),
    '_rels/.rels': Buffer.from(
      `${declaration}<Relationships xmlns="${office}/package/2006/relationships">` +
        `<Relationship Id="rId1" Type="${office}/officeDocument/2006/relationships/officeDocument" Target="word/document.xml"/>` +
        '</Relationships>',
    ),
    'word/document.xml': Buffer.from(
      `${declaration}<w:document xmlns:w="${office}/wordprocessingml/2006/main">` +
        `<w:body>${body.join('')}</w:body></w:document>`,
    ),
  })
}

const LINE_LENGTH = 84
const LINES_A_PAGE = 40

/** A PDF with the viewer's own fonts, which know Western letters only. */
export function pdfFile({ title, paragraphs }: Text): Buffer {
  const lines = paragraphs.flatMap((text) => [...wrap(text), ''])
  const pages: string[][] = []
  for (let start = 0; start < Math.max(lines.length, 1); start += LINES_A_PAGE) {
    pages.push(lines.slice(start, start + LINES_A_PAGE))
  }

  const objects = ['<</Type/Catalog/Pages 2 0 R>>', '', font('Helvetica'), font('Helvetica-Bold')]
  const pageNumbers = pages.map((page, index) => {
    const heading = index === 0 ? `/F2 22 Tf 0 26 Td (${pdfText(title)}) Tj 0 -26 Td ` : ''
    const body = page.map((line) => `T* (${pdfText(line)}) Tj`).join('\n')
    const content = `BT 64 756 Td 17 TL ${heading}/F1 11 Tf\n${body}\nET`
    objects.push(`<</Length ${content.length}>>\nstream\n${content}\nendstream`)
    objects.push(
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents ${objects.length} 0 R` +
        '/Resources<</Font<</F1 3 0 R/F2 4 0 R>>>>>>',
    )
    return objects.length
  })
  const kids = pageNumbers.map((number) => `${number} 0 R`).join(' ')
  objects[1] = `<</Type/Pages/Count ${pageNumbers.length}/Kids[${kids}]>>`

  let file = '%PDF-1.4\n'
  const offsets = objects.map((object, index) => {
    const offset = file.length
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    return offset
  })
  const table = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('')
  const size = objects.length + 1
  const end = `trailer\n<</Size ${size}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`
  return Buffer.from(`${file}xref\n0 ${size}\n0000000000 65535 f \n${table}${end}`, 'latin1')
}

function font(name: string): string {
  return `<</Type/Font/Subtype/Type1/BaseFont/${name}/Encoding/WinAnsiEncoding>>`
}

function wrap(text: string): string[] {
  return (
    text.match(new RegExp(String.raw`.{1,${LINE_LENGTH}}(?=\s|$)|\S{${LINE_LENGTH}}`, 'g')) ?? []
  )
}

const westernMarks = new Map([
  ['’', '\x92'],
  ['‘', '\x91'],
  ['“', '\x93'],
  ['”', '\x94'],
  ['–', '\x96'],
])

function pdfText(text: string): string {
  return Array.from(text.trim(), (letter) => {
    const western = westernMarks.get(letter) ?? letter
    return western > 'ÿ' ? '?' : western
  })
    .join('')
    .replaceAll(/[\\()]/g, String.raw`\$&`)
}

export function escapeXml(text: string): string {
  return text
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('"', '&quot;')
}
