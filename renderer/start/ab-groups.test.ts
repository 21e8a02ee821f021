import { expect, test, vi } from 'vitest'
import { createABRegistry } from './ab-groups.ts'
import { writeCookie } from './cookie.ts'

vi.mock('./cookie.ts')

test('a visitor is put into a group only once', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.5)
  const cookie = vi.spyOn(document, 'cookie', 'get').mockReturnValue('style=C')
  const register = createABRegistry({ cookieName: 'style', groups: ['A', 'B'] })
  register()
  expect(writeCookie).toHaveBeenCalledExactlyOnceWith('style', 'B')

  cookie.mockReturnValue('style=A')
  register()
  expect(writeCookie).toHaveBeenCalledOnce()
})
