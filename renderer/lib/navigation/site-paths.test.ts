import { expect, test, vi } from 'vitest'
import { isFullPageHref, toFullPageUrl, toSitePath, toSpaPath } from './site-paths.ts'

test.each([
  ['/dashboard', '/'],
  ['/dashboard?tab=1', '/?tab=1'],
  ['/', '/'],
  ['/?tab=1', '/?tab=1'],
  ['/dashboard/note/7?record=1', '/note/7?record=1'],
  ['/signin', '/signin'],
  ['#chapter-2', '#chapter-2'],
])('%s is the route %s', (site, route) => {
  expect(toSpaPath(site)).toBe(route)
  expect(isFullPageHref(site)).toBe(false)
})

test.each(['/', '/note/7', '/shared/8', '/signin', '/nowhere'])(
  'the site path of the route %s leads back to it',
  (route) => {
    expect(toSpaPath(toSitePath(route))).toBe(route)
  },
)

test.each([
  ['/login?pos=team', 'http://127.0.0.1:3000/login?pos=team'],
  ['/dashboards', 'http://127.0.0.1:3000/dashboards'],
  ['https://elsewhere.example/x', 'https://elsewhere.example/x'],
])('%s is a page of the web site', (href, url) => {
  expect(isFullPageHref(href)).toBe(true)
  expect(toFullPageUrl(href)).toBe(url)
})

test.each([
  ['./', ['/', '/?tab=1', '/note/7']],
  ['/dashboard/', ['/dashboard', '/dashboard?tab=1', '/dashboard/note/7']],
])('with the page base "%s", new pages lie under it', async (base, pages) => {
  vi.stubEnv('BASE_URL', base)
  vi.resetModules()
  const { toFullPagePath } = await import('./site-paths.ts')
  expect(['/', '/?tab=1', '/dashboard/note/7'].map(toFullPagePath)).toEqual(pages)
})
