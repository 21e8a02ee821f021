import { NO_ANSWER } from '../../dev/service/control.ts'
import type { Service } from '../../dev/service/service.ts'
import { expect, test } from '../journey.ts'

test.for<[string, (service: Service) => unknown, number]>([
  ['answers', () => {}, 1],
  ['is dead', (service) => service.fail('/sa', Infinity, NO_ANSWER), 0],
  ['never answers', (service) => service.delay('/sa', Infinity), 0],
])(
  'signing in while the collection address %s',
  async ([, steer, count], { kivo, page, service }) => {
    steer(service)
    const failed: string[] = []
    page.on('console', (message) => {
      if (message.location().url.includes('/sa?')) failed.push(message.text())
    })

    await page.getByRole('button', { name: 'Get Started' }).click()
    await expect.poll(() => service.requests('/sa')).toHaveLength(1)
    await expect.poll(() => kivo.opened).toHaveLength(1)
    service.completeSignIn(kivo.opened[0]!)
    await page.getByRole('heading', { name: 'Dashboard' }).waitFor()

    expect(failed).toEqual([])
    const start = {
      event: '$AppClick',
      properties: {
        exclusive_id: 'AC2026102201',
        platform_type: 'Desktop',
        platform_name: 'kivo',
        app_device_id: await page.evaluate(() => localStorage.getItem('app_device_id')),
        $url: 'https://kivo.invalid/signin',
      },
    }
    expect(service.events.slice(0, 1)).toMatchObject(Array(count).fill(start))
  },
)
