import { expect, test } from 'vitest'
import { shell } from '../testing/electron.ts'
import { openExternalInBrowser } from './external.ts'

test('only web addresses reach the browser', async () => {
  expect(await openExternalInBrowser('file:///etc/passwd')).toEqual({
    ok: false,
    error: 'Blocked protocol: file:',
  })
  expect(await openExternalInBrowser('/login')).toEqual({ ok: false, error: 'Invalid URL: /login' })
  expect(shell.openExternal).not.toHaveBeenCalled()

  expect(await openExternalInBrowser('https://Kivo.example')).toEqual({ ok: true })
  expect(shell.openExternal).toHaveBeenCalledWith('https://kivo.example/')

  shell.openExternal.mockRejectedValueOnce(new Error('no browser'))
  expect(await openExternalInBrowser('https://kivo.example')).toEqual({
    ok: false,
    error: 'no browser',
  })
})
