import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import type { Page } from 'playwright-core'
import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from 'vitest'
import { failOn } from '../page.ts'
import { openModulePages } from './module-page.ts'

// The tracker and its worker, against a collection address that misbehaves.
const script = `
  import { startTracker, trackBi } from './packages/kivo-shared/src/analytics/tracker.ts'
  import { createBackgroundPost } from './renderer/lib/analytics/background-post.ts'
  startTracker({}, createBackgroundPost(new URLSearchParams(location.search).get('collect')))
  window.raise = (from, to) => { for (let i = from; i < to; i++) trackBi(String(i), {}) }`

let pages: Awaited<ReturnType<typeof openModulePages>>
let page: Page
let said: string[]
let collector: Collector

beforeAll(async () => {
  pages = await openModulePages(script)
})
afterAll(() => pages.close())

beforeEach(async () => {
  collector = new Collector()
  await collector.listen()
  ;({ page, said } = await pages.open({ collect: collector.url }))
  await page.waitForFunction('window.raise')
})
afterEach(async () => {
  await page.close()
  await collector.close()
  failOn('The page wrote to its console', said)
})

const raise = (from: number, to: number) => page.evaluate(`raise(${from}, ${to})`)
const numbers = (from: number, to: number) =>
  Array.from({ length: to - from }, (_, i) => String(from + i))

test('events arrive in order, with one request open at a time', async () => {
  for (let i = 0; i < 10; i++) await raise(i * 20, i * 20 + 20)
  await expect.poll(() => collector.events).toEqual(numbers(0, 200))
  expect(collector.mostOpen).toBe(1)
})

test('an address that never answers gets one request', async () => {
  collector.answers = false
  await raise(0, 10)
  await expect.poll(() => collector.events).toEqual(numbers(0, 10))
  await raise(10, 700)
  await page.clock.fastForward(20_000)
  expect(collector.events).toHaveLength(10)
})

test('a dead address gets the last 500 events once it is back', async () => {
  await collector.close()
  await raise(0, 700)
  await page.clock.fastForward(60_000)
  await collector.listen()
  const later = async () => {
    await page.clock.fastForward(30_000)
    return collector.events
  }
  await expect.poll(later).toEqual(numbers(200, 700))
})

class Collector {
  answers = true
  mostOpen = 0
  readonly events: string[] = []
  #open = 0
  #port = 0
  #server: Server | undefined

  get url() {
    return `http://127.0.0.1:${this.#port}/sa`
  }

  async listen() {
    this.#server = createServer((request, reply) => {
      this.mostOpen = Math.max(this.mostOpen, ++this.#open)
      let body = ''
      request.on('data', (part) => (body += part))
      request.on('end', () => {
        for (const { event } of JSON.parse(body)) this.events.push(event)
        if (this.answers) setTimeout(() => reply.end(), 10)
      })
      reply.on('finish', () => this.#open--)
    })
    await new Promise<void>((resolve) => this.#server!.listen(this.#port, '127.0.0.1', resolve))
    this.#port = (this.#server.address() as AddressInfo).port
  }

  async close() {
    this.#server?.closeAllConnections()
    await new Promise((resolve) => this.#server?.close(resolve))
  }
}
