import { serveFolder } from './static-site.mjs'

const FEW = 100
export const MANY = 10_000
const LOADS = 5

/**
 * Visits the page with a hundred things in it and with ten thousand, in turn. `visit` gives the
 * milliseconds until they are shown and those of the longest frame; `answer` is the service, which
 * knows by the token how many there are. `folder` holds the page as it is built for the local service.
 */
export async function compareLengths(chromium, { executablePath, folder, answer, visit }) {
  const site = await serveFolder(folder, answer)
  const browser = await chromium.launch({
    executablePath,
    args: [
      // The built page names the local service at its usual port.
      `--host-resolver-rules=MAP 127.0.0.1:9001 ${new URL(site.url).host}`,
      // Frames take as long as they take: kept to 60 a second, one late frame would count twice.
      '--disable-frame-rate-limit',
    ],
  })
  const results = { [FEW]: [], [MANY]: [] }
  for (let load = 0; load < LOADS; load++) {
    for (const count of [FEW, MANY]) {
      const localStorage = [
        { name: 'token', value: `${count}` },
        // A guide for newcomers would lie over the page.
        { name: 'shown_once_flags', value: '["mcp_guide","speaker_edit_guide"]' },
      ]
      const context = await browser.newContext({
        locale: 'en-US',
        viewport: { width: 1440, height: 900 },
        storageState: {
          cookies: [],
          origins: [{ origin: new URL(site.url).origin, localStorage }],
        },
      })
      results[count].push(await visit(await context.newPage(), site.url, count))
      await context.close()
    }
  }
  await browser.close()
  site.close()

  // Whatever else the machine does only adds time, so the least disturbed visit counts.
  const pair = (figure) => {
    const least = (count) => Math.min(...results[count].map((result) => result[figure]))
    return { base: least(FEW), subject: least(MANY) }
  }
  return { shownMs: pair('shownMs'), frameMs: pair('frameMs') }
}
