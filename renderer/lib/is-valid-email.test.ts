import { expect, test } from 'vitest'
import { isValidEmail } from './is-valid-email.ts'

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
