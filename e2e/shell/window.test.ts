import type { KivoDesktop } from '../../bridge/api.ts'
import { expect, test } from '../journey.ts'

declare const kivoDesktop: KivoDesktop

test('the window opens small, and the workbench comes back where it was left', async ({ kivo }) => {
  expect(await kivo.windowState()).toMatchObject({ left: 660, top: 240, width: 600, height: 600 })

  await kivo.page.evaluate(() => kivoDesktop.setWindowPreset('workbench'))
  await expect.poll(() => kivo.windowState()).toMatchObject({ windowState: 'maximized' })

  const place = { left: 120, top: 80, width: 1200, height: 700 }
  await kivo.setWindowState({ windowState: 'normal' })
  // What the window reports within a second counts as the shell's own doing.
  await kivo.page.waitForTimeout(1000)
  await kivo.setWindowState(place)
  await kivo.page.waitForTimeout(1000)
  await kivo.restart()
  expect(await kivo.windowState()).toMatchObject(place)
})

test('a maximised workbench becomes the small window again', async ({ kivo, page }) => {
  await page.evaluate(() => kivoDesktop.setWindowPreset('workbench'))
  await expect.poll(() => kivo.windowState()).toMatchObject({ windowState: 'maximized' })
  await page.evaluate(() => kivoDesktop.setWindowPreset('login'))
  await expect
    .poll(() => kivo.windowState())
    .toMatchObject({ windowState: 'normal', width: 600, height: 600 })
})

test('web addresses open in the browser, and the page stays', async ({ kivo, page }) => {
  const address = page.url()
  const link = 'https://www.kivo.example/help'
  await page.evaluate((url) => void window.open(url), `${link}?window`)
  await page.evaluate((url) => void (location.href = url), `${link}?page`)
  await expect.poll(() => kivo.opened).toEqual([`${link}?window`, `${link}?page`])
  expect(page.url()).toBe(address)
})
