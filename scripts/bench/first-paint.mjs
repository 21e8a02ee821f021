import { serveFolder } from './static-site.mjs'

const LOADS = 9

/**
 * Navigation to first contentful paint, to React's first drawing, and the compressed bytes loaded
 * until the network is quiet: the sign-in page against a page with React alone, in turn, each load
 * with an empty cache.
 */
export async function measureFirstPaint(chromium, { executablePath, base, subject }) {
  const browser = await chromium.launch({
    executablePath,
    args: ['--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1'],
  })
  const results = { base: [], subject: [] }
  const sites = { base: await serveFolder(base), subject: await serveFolder(subject) }
  for (let load = 0; load < LOADS; load++) {
    results.base.push(await paint(browser, `${sites.base.url}/`, sites.base))
    results.subject.push(await paint(browser, `${sites.subject.url}/signin`, sites.subject))
  }
  await browser.close()
  sites.base.close()
  sites.subject.close()
  const pair = (figure) => {
    const of = (name) => median(results[name].map((result) => result[figure]))
    return { base: of('base'), subject: of('subject') }
  }
  return { paintMs: pair('paintMs'), drawnMs: pair('drawnMs'), bytes: pair('bytes') }
}

async function paint(browser, url, site) {
  const context = await browser.newContext({ locale: 'en-US' })
  const page = await context.newPage()
  site.sent = 0
  await page.addInitScript(() => {
    const look = (now) => {
      if (document.querySelector('h1')) window.drawnAfter = now
      else requestAnimationFrame(look)
    }
    requestAnimationFrame(look)
  })
  await page.goto(url, { waitUntil: 'networkidle' })
  const paintMs = await page.evaluate(
    () =>
      new Promise((resolve) => {
        const observer = new PerformanceObserver((list) => {
          const entry = list.getEntriesByName('first-contentful-paint')[0]
          if (entry) resolve(entry.startTime)
        })
        observer.observe({ type: 'paint', buffered: true })
      }),
  )
  const drawnMs = await page.evaluate(() => window.drawnAfter)
  await context.close()
  return { paintMs, drawnMs, bytes: site.sent }
}

/** The middle one of an odd number of figures. */
function median(figures) {
  return figures.toSorted((a, b) => a - b)[(figures.length - 1) / 2]
}
