import { afterEach, expect, test, vi } from 'vitest'
import { followFragmentLinks } from './fragment-links.ts'

afterEach(() => document.body.replaceChildren())

test.each([
  ['#f%C3%BCnf', true, true],
  ['#nowhere', true, false],
  ['/note/7#f%C3%BCnf', false, false],
])('a click on "%s" stays on the page: %s, finds its place: %s', (href, stays, found) => {
  document.body.innerHTML = `<a href="${href}"><b>see</b></a><h2 id="fünf">5</h2>`
  const scroll = vi.spyOn(document.querySelector('h2')!, 'scrollIntoView').mockReturnValue()
  const stop = followFragmentLinks()
  const click = new MouseEvent('click', { bubbles: true, cancelable: true })
  document.querySelector('b')!.dispatchEvent(click)
  stop()
  expect([click.defaultPrevented, scroll.mock.calls.length > 0]).toEqual([stays, found])
})
