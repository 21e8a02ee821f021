import { act, render, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { AnimateEllipsis } from './animate-ellipsis.tsx'
import { useAccurateTimer } from './use-accurate-timer.ts'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

function Clock({ interval }: { interval: number }) {
  const { elapsedTime, isPaused, timer } = useAccurateTimer({ interval, autoStart: true })
  return (
    <button onClick={() => (isPaused ? timer.resume() : timer.pause())}>
      {isPaused ? 'paused' : 'running'} {elapsedTime}
      <AnimateEllipsis />
    </button>
  )
}

test('a view shows its timer and ends it when it goes away', () => {
  const shown = () => screen.getByRole('button').textContent
  const pass = (milliseconds: number) => act(() => void vi.advanceTimersByTime(milliseconds))
  const { rerender, unmount } = render(<Clock interval={1000} />)
  expect(shown()).toBe('running 0.')
  pass(1000)
  expect(shown()).toBe('running 1000...')
  act(() => screen.getByRole('button').click())
  pass(500)
  expect(shown()).toBe('paused 1000.')

  rerender(<Clock interval={200} />)
  expect(shown()).toBe('running 0.')
  pass(200)
  expect(shown()).toBe('running 200.')
  unmount()
  expect(vi.getTimerCount()).toBe(0)
})
