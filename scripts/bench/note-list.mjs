import { answerWithNotes } from './notes-service.mjs'
import { compareLengths, MANY } from './two-lengths.mjs'

/** More than a window's height, so that each turn of the wheel draws all rows anew. */
const WHEEL_PX = 10_000

/**
 * The home with 10,000 notes against 100: the time from navigation to the first note in sight, and the
 * longest frame while the wheel goes to the last note and back.
 */
export const measureNoteList = (chromium, paths) =>
  compareLengths(chromium, { ...paths, answer: answerWithNotes, visit })

async function visit(page, url, count) {
  await page.addInitScript(() => {
    const look = (now) => {
      if (document.querySelector('main li')) window.shownAfter = now
      else requestAnimationFrame(look)
    }
    requestAnimationFrame(look)
  })
  await page.goto(url)
  const first = page.getByRole('link', { name: 'Note 1', exact: true })
  const last = page.getByRole('link', { name: `Note ${count}`, exact: true })
  await first.hover()
  const shownMs = await page.evaluate(() => window.shownAfter)

  const turnWheel = async (turns, pixels) => {
    for (let turn = 0; turn < turns; turn++) await page.mouse.wheel(0, pixels)
  }
  // Code that has just been loaded is slow the first few times.
  await turnWheel(10, WHEEL_PX)
  await turnWheel(10, -WHEEL_PX)
  await page.evaluate(() => {
    window.longestFrame = 0
    let before = performance.now()
    const tick = (now) => {
      window.longestFrame = Math.max(window.longestFrame, now - before)
      before = now
      requestAnimationFrame(tick)
    }
    requestAnimationFrame(tick)
  })
  // The short list is passed more often: as many frames have the chance to be the longest.
  const turns = Math.ceil((count * 100) / WHEEL_PX) + 1
  for (let pass = 0; pass < MANY / count; pass += 2) {
    await turnWheel(turns, WHEEL_PX)
    await last.waitFor()
    await turnWheel(turns, -WHEEL_PX)
    await first.waitFor()
  }
  return { shownMs, frameMs: await page.evaluate(() => window.longestFrame) }
}
