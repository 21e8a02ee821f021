import { expect, test } from 'vitest'
import { formatMBSize } from './files.ts'

test.each([
  [1023, '1023B'],
  [1024, '1KB'],
  [1024 * 1024 - 1, '1024KB'],
  [1024 * 1024, '1MB'],
  [1_572_864, '1.5MB'],
])('%i bytes are %s', (bytes, text) => {
  expect(formatMBSize(bytes)).toBe(text)
})
