import type { Text } from './text.ts'
import { escapeXml } from './xml.ts'
import { zipOf } from './zip.ts'

export const WORD_TYPE = 'application/vnd.openxmlformats-officedocument.wordprocessingml.document'

const OFFICE = 'http://schemas.openxmlformats.org'
const DECLARATION = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>'

/** What else lies in the file, each by the id under which the body names it. */
interface Extras {
  /** Addresses that the text links to. */
  links?: Readonly<Record<string, string>>
  /** HTML that the program that opens the file is to put into the text. */
  markup?: Readonly<Record<string, string>>
  /** The definitions of the lists. */
  numbering?: string
}

export function wordFile({ title, paragraphs }: Text): Buffer {
  const body = [
    paragraph(run(title, '<w:b/><w:sz w:val="36"/>')),
    ...paragraphs.map((text) => paragraph(run(text))),
  ]
  return wordFileOf(body.join(''))
}

export function paragraph(content: string, properties = ''): string {
  return `<w:p><w:pPr>${properties}</w:pPr>${content}</w:p>`
}

export function run(text: string, properties = ''): string {
  return `<w:r><w:rPr>${properties}</w:rPr><w:t xml:space="preserve">${escapeXml(text)}</w:t></w:r>`
}

/** A file with this body, which is written in Word's own elements. */
export function wordFileOf(body: string, { links, markup, numbering }: Extras = {}): Buffer {
  const relation = (id: string, type: string, target: string, mode = '') =>
    `<Relationship Id="${id}" Type="${OFFICE}/officeDocument/2006/relationships/${type}" Target="${escapeXml(target)}"${mode}/>`
  const relations = [
    ...Object.entries(links ?? {}).map(([id, address]) =>
      relation(id, 'hyperlink', address, ' TargetMode="External"'),
    ),
    ...Object.keys(markup ?? {}).map((id) => relation(id, 'aFChunk', `${id}.html`)),
    numbering ? relation('numbering', 'numbering', 'numbering.xml') : '',
  ]
  const word = 'application/vnd.openxmlformats-officedocument.wordprocessingml'
  const names = `xmlns:w="${OFFICE}/wordprocessingml/2006/main" xmlns:r="${OFFICE}/officeDocument/2006/relationships"`
  const files = {
    '[Content_Types].xml':
      `<Types xmlns="${OFFICE}/package/2006/content-types">` +
      '<Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/>' +
      '<Default Extension="html" ContentType="text/html"/>' +
      `<Override PartName="/word/document.xml" ContentType="${word}.document.main+xml"/>` +
      (numbering
        ? `<Override PartName="/word/numbering.xml" ContentType="${word}.numbering+xml"/>`
        : '') +
      '</Types>',
    '_rels/.rels': relationships(relation('document', 'officeDocument', 'word/document.xml')),
    'word/_rels/document.xml.rels': relationships(relations.join('')),
    'word/document.xml': `<w:document ${names}><w:body>${body}</w:body></w:document>`,
    ...(numbering && {
      'word/numbering.xml': `<w:numbering ${names}>${numbering}</w:numbering>`,
    }),
  }
  return zipOf({
    ...mapValues(files, (xml) => DECLARATION + xml),
    ...Object.fromEntries(
      Object.entries(markup ?? {}).map(([id, html]) => [`word/${id}.html`, Buffer.from(html)]),
    ),
  })
}

function relationships(relations: string): string {
  return `<Relationships xmlns="${OFFICE}/package/2006/relationships">${relations}</Relationships>`
}

function mapValues(files: Readonly<Record<string, string>>, write: (text: string) => string) {
  return Object.fromEntries(
    Object.entries(files).map(([path, text]) => [path, Buffer.from(write(text))]),
  )
}
