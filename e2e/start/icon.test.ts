import { expect, test } from '../journey.ts'

test('the web page’s icon is found', async ({ openWeb }) => {
  const { page } = await openWeb({ signedIn: true })
  const type = await page.evaluate(async () => {
    const icon = document.querySelector<HTMLLinkElement>('link[rel=icon]')!
    return (await fetch(icon.href)).headers.get('content-type')
  })
  expect(type).toContain('image/svg+xml')
})
