interface TextEncoding {
  /** A label of the platform's decoder. */
  encoding: string
  /** Leading bytes that are no text. */
  offset: number
}

const CHARDET_TO_TEXTDECODER: Readonly<Record<string, string>> = {
  'UTF-8': 'utf-8',
  GB18030: 'gb18030',
  GB2312: 'gbk',
  GBK: 'gbk',
  Big5: 'big5',
  'UTF-16LE': 'utf-16le',
  'UTF-16BE': 'utf-16be',
  'UTF-16 LE': 'utf-16le',
  'UTF-16 BE': 'utf-16be',
}

/** Finds out how a text file is written: by its byte-order mark, else by its bytes. */
export async function detectEncoding(buffer: ArrayBuffer): Promise<TextEncoding> {
  const bytes = new Uint8Array(buffer)
  const marked = detectEncodingFromBOM(bytes)
  if (marked) return marked

  const { detect } = await import('chardet')
  return { encoding: CHARDET_TO_TEXTDECODER[detect(bytes) ?? ''] ?? 'utf-8', offset: 0 }
}

function detectEncodingFromBOM([first, second, third]: Uint8Array): TextEncoding | undefined {
  if (first === 0xef && second === 0xbb && third === 0xbf) return { encoding: 'utf-8', offset: 3 }
  if (first === 0xff && second === 0xfe) return { encoding: 'utf-16le', offset: 2 }
  if (first === 0xfe && second === 0xff) return { encoding: 'utf-16be', offset: 2 }
  return undefined
}

/** The text of the bytes from the offset on; what can't be decoded becomes a replacement mark. */
export function decodeText(buffer: ArrayBuffer, encoding: string, startOffset = 0): string {
  return new TextDecoder(encoding).decode(buffer.slice(startOffset))
}
