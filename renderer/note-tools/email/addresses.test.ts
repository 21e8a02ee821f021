import { expect, test } from 'vitest'
import { withAddresses } from './addresses.ts'

test('each address in a typed or pasted text is added once', () => {
  expect(
    withAddresses(['a@x.example'], 'b@x.example; a@x.example,\nB@x.example  b@x.example'),
  ).toEqual(['a@x.example', 'b@x.example', 'B@x.example'])
  expect(withAddresses([], ' ;, ')).toEqual([])
})

test('recipients copied from a mail program count without their names', () => {
  const copied = 'Omar Haddad <omar@x.example>, "Nair, Priya" <priya@x.example>; lena@x.example'
  expect(withAddresses(['omar@x.example'], copied)).toEqual([
    'omar@x.example',
    'priya@x.example',
    'lena@x.example',
  ])
})
