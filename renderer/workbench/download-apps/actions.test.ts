import { expect, test, vi } from 'vitest'
import { getLatestDesktopDownload } from '../../lib/calls/account.ts'
import { findMacInstaller } from './actions.ts'

vi.mock('../../lib/calls/account.ts')

const file = (url: string, arch = 'arm64') => ({ platform: 'macos', arch, url })
const safe = 'https://downloads.example/Kivo.dmg'

test.each([
  [
    'the first for this kind of Mac',
    [file('https://x', 'x64'), file(safe), file('https://y')],
    safe,
  ],
  ['none for other kinds', [file(safe, 'x64')], null],
  ['no script', [file('javascript:alert(1)')], null],
  ['nothing that can be changed on its way', [file('http://downloads.example/Kivo.dmg')], null],
])('of the installers, offers %s', async (_, downloads, expected) => {
  vi.mocked(getLatestDesktopDownload).mockResolvedValue({ downloads })
  expect(await findMacInstaller()).toBe(expected)
})
