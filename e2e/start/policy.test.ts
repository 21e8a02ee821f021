import { expect, test } from '../journey.ts'

test('the page runs no script but its own', async ({ kivo, page }) => {
  kivo.errors.expect(/Content Security Policy/)
  const refused = await page.evaluate(async () => {
    const violation = new Promise<string>((resolve) => {
      document.addEventListener('securitypolicyviolation', (event) => resolve(event.blockedURI))
    })
    const script = document.createElement('script')
    script.textContent = 'document.title = "Taken over"'
    document.body.append(script)
    return violation
  })
  expect(refused).toBe('inline')
  expect(await page.title()).toBe('Kivo')
})
