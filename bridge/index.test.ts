import { expect, test, vi } from 'vitest'
import type { KivoDesktop } from './api.ts'

/** Runs the script as for a new page. */
async function openPage(...argv: string[]) {
  vi.resetModules()
  const { contextBridge, ipcRenderer } = await import('../main/testing/electron.ts')
  vi.stubGlobal('process', { argv, platform: 'win32', getSystemVersion: () => '10' })
  await import('./index.ts')
  vi.unstubAllGlobals()
  return {
    kivoDesktop: contextBridge.exposeInMainWorld.mock.lastCall?.[1] as KivoDesktop,
    sendLink: (url: string) => ipcRenderer.emit('kivo:deep-link', {}, url),
  }
}

test('a link that comes before the page listens waits for its first handler', async () => {
  const { kivoDesktop, sendLink } = await openPage()
  sendLink('kivo://auth/1')
  sendLink('kivo://auth/2')

  const [gone, first, second] = [vi.fn(), vi.fn(), vi.fn()]
  kivoDesktop.onDeepLink(gone)()
  const stop = kivoDesktop.onDeepLink(first)
  kivoDesktop.onDeepLink(second)
  await Promise.resolve()
  sendLink('kivo://auth/3')
  stop()
  sendLink('kivo://auth/4')

  expect(gone).not.toHaveBeenCalled()
  expect(first.mock.calls).toEqual([['kivo://auth/2'], ['kivo://auth/3']])
  expect(second.mock.calls).toEqual([['kivo://auth/3'], ['kivo://auth/4']])
})

test.each([
  [['--kivo-env=mock', '--kivo-env=staging'], 'mock'],
  [['--kivo-env=elsewhere'], undefined],
  [[], undefined],
])('started with %j, the page knows the environment %s', async (argv, environment) => {
  const { kivoDesktop } = await openPage(...argv)
  expect(kivoDesktop.environment?.current).toBe(environment)
  expect(kivoDesktop.biSdkLogEnabled).toBe(environment !== undefined)
})
