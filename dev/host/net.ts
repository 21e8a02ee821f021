import { readFile } from 'node:fs/promises'
import http from 'node:http'
import https from 'node:https'
import { extname } from 'node:path'
import { fileURLToPath } from 'node:url'
import { mapPort } from './ports.ts'

const CONTENT_TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webm': 'video/webm',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
}

export const net = {
  /** Like Electron's `net.fetch`, this also reads file addresses, which Node's own `fetch` refuses. */
  async fetch(input: string | URL | Request, init?: RequestInit): Promise<Response> {
    const url = new URL(input instanceof Request ? input.url : input)
    if (url.protocol === 'file:') return fetchFile(url)
    return fetch(input instanceof Request ? new Request(mapPort(url), input) : mapPort(url), init)
  },

  /** Node's request has the events and methods of Electron's. */
  request(options: http.RequestOptions & { url?: string }) {
    const { protocol, hostname, port, path } = options
    const url = mapPort(options.url ?? `${protocol}//${hostname}${port ? `:${port}` : ''}${path}`)
    const { method, headers } = options
    return (url.protocol === 'https:' ? https : http).request(url, { method, headers })
  },
}

async function fetchFile(url: URL) {
  const path = fileURLToPath(url)
  const type = CONTENT_TYPES[extname(path).toLowerCase()] ?? 'application/octet-stream'
  return new Response(new Uint8Array(await readFile(path)), { headers: { 'content-type': type } })
}
