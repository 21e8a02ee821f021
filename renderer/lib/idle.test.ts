import { beforeEach, expect, test, vi } from 'vitest'
import { runIdleTask } from './idle.ts'

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('requestIdleCallback', undefined)
})

test.each([
  ['loads soon', 'interactive', 1000, 1000],
  ['takes long to load', 'interactive', 5000, 3000],
  ['has loaded', 'complete', 5000, 0],
] as const)('runs without idle callbacks on a page that %s', (_, readyState, loadAt, ranAt) => {
  vi.spyOn(document, 'readyState', 'get').mockReturnValue(readyState)
  const start = Date.now()
  const ran: number[] = []
  runIdleTask(() => ran.push(Date.now() - start), { timeout: 3000 })
  const calledOff = runIdleTask(() => ran.push(-1), { timeout: 3000 })
  calledOff()

  setTimeout(() => window.dispatchEvent(new Event('load')), loadAt)
  vi.runAllTimers()
  expect(ran).toEqual([ranAt])
})
