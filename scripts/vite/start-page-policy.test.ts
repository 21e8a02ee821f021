import { expect, test } from 'vitest'
import { buildSettings } from '../../settings.mjs'
import { startPagePolicy } from './start-page-policy.ts'

test.each([
  ['a development build', {}],
  ['a release', { KIVO_ENV: 'production' }],
  ['a debug build', { KIVO_ENV: 'production', KIVO_VARIANT: 'debug' }],
])('the page of %s reaches every service that it can be switched to', (_, environment) => {
  const settings = buildSettings(environment)
  const { transformIndexHtml } = startPagePolicy(settings, [])
  const page = transformIndexHtml.handler('<meta charset="utf-8" />')
  const [, sources = ''] = /connect-src ([^;]+)/.exec(page) ?? []

  const services = Object.values(settings.environments ?? [settings.config])
  const refused = services
    .map(({ apiBaseUrl }) => apiBaseUrl)
    .filter((url) => !sources.includes(url.startsWith('https:') ? ' https:' : 'http://127.0.0.1:*'))
  expect(refused).toEqual([])
})
