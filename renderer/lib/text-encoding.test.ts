import { expect, test } from 'vitest'
import { decodeText, detectEncoding } from './text-encoding.ts'

const bytes = (...parts: (number | string)[]) =>
  new Uint8Array(
    parts.flatMap((part) =>
      typeof part === 'number' ? part : [...new TextEncoder().encode(part)],
    ),
  ).buffer

// "录音笔记可以帮助你记录会议内容" in GB2312
const chinese = 'c2bcd2f4b1cabcc7bfc9d2d4b0efd6fac4e3bcc7c2bcbbe1d2e9c4dac8dd'

test.each([
  ['a UTF-8 mark', bytes(0xef, 0xbb, 0xbf, 'Grüße'), 'Grüße'],
  ['a UTF-16 mark', bytes(0xff, 0xfe, 0x41, 0), 'A'],
  ['a big-endian mark', bytes(0xfe, 0xff, 0, 0x41), 'A'],
  ['UTF-8 without a mark', bytes('Grüße und 会议'), 'Grüße und 会议'],
  [
    'a Chinese encoding',
    bytes(...chinese.match(/../g)!.map((pair) => parseInt(pair, 16))),
    '录音笔记可以帮助你记录会议内容',
  ],
  ['an empty file', bytes(), ''],
])('reads a text with %s', async (_, buffer, text) => {
  const { encoding, offset } = await detectEncoding(buffer)
  expect(decodeText(buffer, encoding, offset)).toBe(text)
})
