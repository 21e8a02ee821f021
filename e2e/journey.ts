import type { Page } from 'playwright-core'
import { test as base } from 'vitest'
import { type Service, startService } from '../dev/service/service.ts'
import { Kivo, type KivoOptions } from './kivo.ts'
import { failOn } from './page.ts'
import { Web, type WebOptions } from './web.ts'

export { describe, expect } from 'vitest'

interface Journey {
  /** How Kivo opens: `test.override({ options: { signedIn: true } })` for a file or a `describe`. */
  options: KivoOptions
  /** The journey's own service, to steer and to ask. */
  service: Service
  /** The running application. */
  kivo: Kivo
  /** The page in its window. */
  page: Page
  /** The web site in an ordinary browser: `const { page } = await openWeb({ path: '/dashboard/' })`. */
  openWeb: (options?: WebOptions) => Promise<Web>
}

/**
 * A journey through the real window. Each has a window, a profile and a service of its own, and fails
 * when the service saw a faulty request or the page logged an error.
 */
export const test = base.extend<Journey>({
  options: {},
  service: async ({}, use) => {
    const service = await startService({ apiPort: 0, sitePort: 0 })
    await use(service)
    await service.close()
    failOn('The service found faulty requests', service.complaints)
  },
  kivo: async ({ options, service }, use) => {
    const kivo = await Kivo.open(options, service)
    await use(kivo)
    await kivo.close()
  },
  page: async ({ kivo }, use) => {
    await use(kivo.page)
  },
  openWeb: async ({ service }, use) => {
    const opened: Web[] = []
    await use(async (options = {}) => {
      const web = await Web.open(options, service)
      opened.push(web)
      return web
    })
    for (const web of opened) await web.close()
  },
})
