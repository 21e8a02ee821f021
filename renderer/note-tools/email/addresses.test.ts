import { expect, test } from 'vitest'
import { isValidEmail, withAddresses } from './addresses.ts'

test.for<[email: string, isValid: boolean]>([
  ['mira@studio.nord.example', true],
  [' mira@studio.example ', true],
  ['@studio.example', false],
  ['mira@studio', false],
  ['mira@.example', false],
  ['mira@studio.', false],
  ['mi ra@studio.example', false],
  ['mira@omar@studio.example', false],
])('"%s" is an address: %s', ([email, isValid]) => {
  expect(isValidEmail(email)).toBe(isValid)
})

test('a text adds each of its addresses once', () => {
  expect(
    withAddresses(['a@x.example'], 'b@x.example; a@x.example,\nB@x.example  b@x.example'),
  ).toEqual(['a@x.example', 'b@x.example', 'B@x.example'])
  expect(withAddresses([], ' ;, ')).toEqual([])
})
