import * as crashReporting from '@sentry/browser'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type Service, startService } from './service.ts'

let service: Service
beforeAll(async () => {
  service = await startService({ apiPort: 0, sitePort: 0 })
})
afterAll(() => service.close())

test('collects events in order', async () => {
  const send = (body: unknown) =>
    fetch(`${service.apiUrl}/sa?project=kivo`, { method: 'POST', body: JSON.stringify(body) })
  await send({ event: 'open_web', properties: { platform_type: 'Desktop' } })
  await send([
    { event: '$AppClick', properties: {} },
    { event: 'ViewScreen', properties: {} },
  ])
  expect(service.events.map(({ event }) => event)).toEqual(['open_web', '$AppClick', 'ViewScreen'])
  expect(service.complaints).toEqual([])

  await send({ name: 'open_web' })
  expect(service.complaints).toHaveLength(1)
})

test('collects what the crash-reporting client sends', async () => {
  crashReporting.init({
    dsn: service.apiUrl.replace('//', '//0123456789abcdef0123456789abcdef@') + '/42',
    defaultIntegrations: false,
  })
  crashReporting.setTag('runtime', 'desktop')
  crashReporting.captureException(new Error('The list broke'))
  await crashReporting.close()

  expect(service.crashReports).toMatchObject([
    {
      type: 'event',
      payload: {
        tags: { runtime: 'desktop' },
        exception: { values: [{ value: 'The list broke' }] },
      },
    },
  ])
})
