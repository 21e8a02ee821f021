import { expect, test } from 'vitest'
import { withAddresses } from './addresses.ts'

test('each address in a typed or pasted text is added once', () => {
  expect(
    withAddresses(['a@x.example'], 'b@x.example; a@x.example,\nB@x.example  b@x.example'),
  ).toEqual(['a@x.example', 'b@x.example', 'B@x.example'])
  expect(withAddresses([], ' ;, ')).toEqual([])
})
