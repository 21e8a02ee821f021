import { expect, test } from 'vitest'
import { withAddresses } from './addresses.ts'

test('a text adds each of its addresses once', () => {
  expect(
    withAddresses(['a@x.example'], 'b@x.example; a@x.example,\nB@x.example  b@x.example'),
  ).toEqual(['a@x.example', 'b@x.example', 'B@x.example'])
  expect(withAddresses([], ' ;, ')).toEqual([])
})
