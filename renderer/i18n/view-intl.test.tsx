import { render } from '@testing-library/react'
import { expect, test } from 'vitest'
import type { MessageKey } from './message-key.ts'
import { makeViewIntl } from './view-intl.ts'

const key = 'kivo_common_add'
const textOf = (text: string) => makeViewIntl(() => text)

test.each([
  ['Move "%@" to %@', ['%@ $& <b>', 'Work'], 'Move "%@ $& <b>" to Work'],
  ['Uploading (%@%)', [7, 'surplus'], 'Uploading (7%)'],
  ['%@ and %@.', ['One', undefined], 'One and .'],
  ['%@ left', [], '%@ left'],
  ['Moved to "%@"', ['12 اجتماع'], 'Moved to "\u206812 اجتماع\u2069"'],
])('fills %s', (text, values, filled) => {
  expect(textOf(text).t(key, ...values)).toBe(filled)
})

test('shows a missing text as its key', () => {
  const { t, tHTML } = makeViewIntl((missing: MessageKey) => missing)
  expect([t(key, 'value'), tHTML(key, 'value')]).toEqual([key, key])
})

test('leaves a link in its place', () => {
  const { container } = render(<>{textOf('%@: see %@%@').t(key, 1, <a href="/help">help</a>)}</>)
  expect(container.innerHTML).toBe('1: see <a href="/help">help</a>')
})

test('renders the markup of a text, never that of a value', () => {
  const { tHTML } = textOf('<span class="currency">%@</span> %@ & %@ <b>a week</b>')
  const { container } = render(<>{tHTML(key, '$', <i>0.96</i>, '<img src=x>')}</>)
  expect(container.innerHTML).toBe(
    '<span><span class="currency">$</span> <i>0.96</i> &amp; &lt;img src=x&gt; <b>a week</b></span>',
  )
  expect(textOf('from 1 < 2 %@').tHTML(key)).toBe('from 1 < 2 ')
})
