import { createServer } from 'node:http'
import { readFile } from 'node:fs/promises'
import { extname, join } from 'node:path'
import { gzipSync } from 'node:zlib'

const TYPES = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.svg': 'image/svg+xml',
  '.woff2': 'font/woff2',
}
const LOADS = 9

/**
 * Navigation to first contentful paint, and the compressed bytes loaded until the network is quiet:
 * the sign-in page against a page with React alone, in turn, each load with an empty cache.
 */
export async function measureFirstPaint(browser, { base, subject }) {
  const results = { base: [], subject: [] }
  const servers = { base: await serve(base), subject: await serve(subject) }
  for (let load = 0; load < LOADS; load++) {
    results.base.push(await paint(browser, `${servers.base.url}/`, servers.base))
    results.subject.push(await paint(browser, `${servers.subject.url}/signin`, servers.subject))
  }
  for (const { server } of Object.values(servers)) server.close()
  const median = (name, figure) =>
    results[name].map((result) => result[figure]).sort((a, b) => a - b)[(LOADS - 1) / 2]
  return {
    baseMs: median('base', 'ms'),
    subjectMs: median('subject', 'ms'),
    baseBytes: median('base', 'bytes'),
    subjectBytes: median('subject', 'bytes'),
  }
}

async function paint(browser, url, site) {
  const context = await browser.newContext({ locale: 'en-US' })
  const page = await context.newPage()
  site.sent = 0
  await page.goto(url, { waitUntil: 'networkidle' })
  const ms = await page.evaluate(
    () =>
      new Promise((resolve) => {
        const observer = new PerformanceObserver((list) => {
          const entry = list.getEntriesByName('first-contentful-paint')[0]
          if (entry) resolve(entry.startTime)
        })
        observer.observe({ type: 'paint', buffered: true })
      }),
  )
  await context.close()
  return { ms, bytes: site.sent }
}

/** A static site that sends compressed files and counts their bytes. */
async function serve(folder) {
  const site = { sent: 0, url: '', server: null }
  site.server = createServer(async (request, response) => {
    const { pathname } = new URL(request.url, 'http://site')
    const path = extname(pathname) ? pathname : '/index.html'
    const file = await readFile(join(folder, path)).catch(() => null)
    if (!file) {
      response.writeHead(404).end()
      return
    }
    const type = TYPES[extname(path)] ?? 'application/octet-stream'
    const packed = type.startsWith('font/') ? file : gzipSync(file)
    site.sent += packed.length
    response.writeHead(200, {
      'Content-Type': type,
      ...(packed !== file && { 'Content-Encoding': 'gzip' }),
    })
    response.end(packed)
  })
  await new Promise((resolve) => site.server.listen(0, '127.0.0.1', resolve))
  site.url = `http://127.0.0.1:${site.server.address().port}`
  return site
}
