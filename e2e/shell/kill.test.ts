import { readdir, readFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { onTestFinished } from 'vitest'
import type { KivoDesktop } from '../../bridge/api.ts'
import { expect, test } from '../journey.ts'

declare const kivoDesktop: KivoDesktop

test('a kill in the middle of a write leaves the settings whole', async ({ openKivo }) => {
  const kivo = await openKivo({ signedIn: true })
  const file = join(kivo.userData, 'window-preset.json')
  const settings = async () => JSON.parse(await readFile(file, 'utf8')) as object
  await expect.poll(settings).toMatchObject({ preset: 'workbench' })

  await kivo.system('kill-writing')
  await kivo.endBy(() => kivo.page.evaluate(() => void kivoDesktop.setWindowPreset('login')))
  expect(await settings()).toMatchObject({ preset: 'workbench' })
})

test('a download that was cut off by a kill leaves nothing behind', async ({ kivo, page }) => {
  // Answers with a first piece and never ends.
  const server = createServer((_request, reply) => void reply.write('first'))
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening))
  onTestFinished(() => server.close().closeAllConnections())
  const { port } = server.address() as AddressInfo
  const files = () => readdir(join(kivo.userData, '../../Downloads')).catch(() => [])

  const url = `http://127.0.0.1:${port}/note.mp3`
  await page.evaluate((address) => void kivoDesktop.download({ url: address }), url)
  await expect.poll(files).toHaveLength(1)
  await kivo.system('kill')
  await kivo.ended()
  expect(await files()).toHaveLength(1)

  await kivo.restart()
  expect(await files()).toEqual([])
})
