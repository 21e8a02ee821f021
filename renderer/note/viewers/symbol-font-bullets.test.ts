import { expect, test } from 'vitest'
import { fixSymbolFontBullets } from './symbol-font-bullets.ts'

test.each([
  ['font-family: Symbol; content: "\uF0B7\\9"', 'font-family: Symbol; content: "\u2022\\9"'],
  ['font-family: \'Wingdings\'; content:"\uF0A7"', 'font-family: \'Wingdings\'; content: "\u25AA"'],
  ['font-family: Wingdings; content: "\uF0B7"', 'font-family: Wingdings; content: "\uF0B7"'],
  [
    'font-family: Symbol, Arial; content: "\uF0B7"',
    'font-family: Symbol, Arial; content: "\uF0B7"',
  ],
])('the rule %s becomes %s', (before, after) => {
  const container = document.createElement('div')
  const style = document.createElement('style')
  style.textContent = `.a:before {${before}} .b {color: red}`
  container.append(style)
  fixSymbolFontBullets(container)
  expect(style.textContent).toBe(`.a:before {${after}} .b {color: red}`)
})
