import { cleanup, createEvent, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { KivoNavigationProvider, type KivoNavigation } from './host-contexts.tsx'
import { NavLink } from './nav-link.tsx'

afterEach(cleanup)

type Guard = (href: string) => boolean | void | Promise<boolean>

function renderLink({ pathname = '/', guard }: { pathname?: string; guard?: Guard } = {}) {
  const navigate = vi.fn()
  const onClick = vi.fn()
  const navigation: KivoNavigation = {
    Link: (props) => <a {...props}>Notes</a>,
    navigate,
    usePathname: () => pathname,
  }
  render(
    <KivoNavigationProvider value={navigation}>
      <NavLink href="/dashboard" onClick={onClick} onNavigateGuard={guard} />
    </KivoNavigationProvider>,
  )
  return { link: screen.getByRole('link'), navigate, onClick }
}

const followed = { follows: true, tellsCaller: true, navigates: [] }
const stopped = { follows: false, tellsCaller: false, navigates: [] }

test.each<[string, Guard | undefined, MouseEventInit, object]>([
  ['no guard', undefined, {}, followed],
  ['yes', () => true, {}, followed],
  ['nothing', () => {}, {}, followed],
  ['no', () => false, {}, stopped],
  ['a late yes', () => Promise.resolve(true), {}, { ...stopped, navigates: ['/dashboard'] }],
  ['a late no', () => Promise.resolve(false), {}, stopped],
  ['a failure', () => Promise.reject(new Error('no answer')), {}, stopped],
  ['no, for a new tab', () => false, { ctrlKey: true }, followed],
  ['no, for another button', () => false, { button: 1 }, followed],
])('a link asks its guard before it leaves the page: %s', async (_, guard, init, outcome) => {
  const { link, navigate, onClick } = renderLink({ guard })
  const event = createEvent.click(link, init)
  fireEvent(link, event)
  await Promise.resolve()
  expect({
    follows: !event.defaultPrevented,
    tellsCaller: onClick.mock.calls.length === 1,
    navigates: navigate.mock.calls.flat(),
  }).toEqual(outcome)
})

test.each([
  ['/dashboard', 'true'],
  ['/dashboard/', null],
])('on "%s" the link to "/dashboard" is marked: %s', (pathname, mark) => {
  expect(renderLink({ pathname }).link.getAttribute('data-active')).toBe(mark)
})
