import { readFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import { extname, join } from 'node:path'
import { gzipSync } from 'node:zlib'

const TYPES = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.svg': 'image/svg+xml',
  '.woff2': 'font/woff2',
}

/**
 * Serves a built page on a free port, compressed, and counts the bytes in `sent`. `answer` gives the
 * JSON reply to a request of the service, or nothing for a file.
 */
export async function serveFolder(folder, answer = () => null) {
  const site = { sent: 0, url: '', close: () => server.close() }
  const server = createServer((request, response) => void respond(request, response))
  await new Promise((resolve) => server.listen(0, '127.0.0.1', resolve))
  site.url = `http://127.0.0.1:${server.address().port}`
  return site

  async function respond(request, response) {
    const { pathname } = new URL(request.url, site.url)
    const reply = answer(pathname, request)
    if (reply) {
      response.writeHead(200, {
        'Content-Type': 'application/json',
        'Access-Control-Allow-Origin': '*',
        'Access-Control-Allow-Headers': '*',
      })
      response.end(JSON.stringify(reply))
      return
    }
    const path = extname(pathname) ? pathname : '/index.html'
    const file = await readFile(join(folder, path)).catch(() => null)
    if (!file) {
      response.writeHead(404).end()
      return
    }
    const type = TYPES[extname(path)] ?? 'application/octet-stream'
    const isPacked = type.startsWith('font/')
    const body = isPacked ? file : gzipSync(file)
    site.sent += body.length
    response.writeHead(200, {
      'Content-Type': type,
      ...(!isPacked && { 'Content-Encoding': 'gzip' }),
    })
    response.end(body)
  }
}
