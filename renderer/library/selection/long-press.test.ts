import { expect, test, vi } from 'vitest'
import { markLongPressEnterSelection } from './long-press.ts'

test('lifting the finger that began a selection presses nothing, and the next press counts', () => {
  vi.useFakeTimers()
  const seen: string[] = []
  document.body.addEventListener('pointerdown', () => seen.push('down'))
  document.body.addEventListener('click', () => seen.push('click'))
  const press = (...types: string[]) =>
    types.forEach((type) => document.body.dispatchEvent(new Event(type, { bubbles: true })))

  markLongPressEnterSelection()
  press('click', 'pointerdown', 'click')
  vi.advanceTimersByTime(5000)
  press('mousedown', 'click')
  expect(seen).toEqual([])
  press('pointerdown', 'click')
  expect(seen).toEqual(['down', 'click'])

  markLongPressEnterSelection()
  vi.advanceTimersByTime(5000)
  press('pointerdown', 'click')
  expect(seen).toEqual(['down', 'click', 'down', 'click'])
  vi.useRealTimers()
})
