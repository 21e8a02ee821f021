import { afterEach, expect, test, vi } from 'vitest'
import { openInterface } from '../testing/interface.ts'
import { reviveCrashedPage } from './crashed-page.ts'

afterEach(() => {
  vi.useRealTimers()
})

test('a page that soon crashes again is loaded once a minute, and opens at the start page', () => {
  vi.useFakeTimers()
  vi.spyOn(console, 'error').mockReturnValue()
  const { window, mainWindow } = openInterface()
  const { reload } = window.webContents
  const loadStart = vi.fn()
  reviveCrashedPage(mainWindow, loadStart)
  const crash = () => window.webContents.emit('render-process-gone', {}, { reason: 'crashed' })

  crash()
  vi.advanceTimersByTime(0)
  expect(reload).toHaveBeenCalledOnce()

  crash()
  vi.advanceTimersByTime(59_000)
  expect(loadStart).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1000)
  expect(loadStart).toHaveBeenCalledOnce()

  vi.advanceTimersByTime(60_000)
  crash()
  vi.advanceTimersByTime(0)
  expect(reload).toHaveBeenCalledTimes(2)
})
