import { act, cleanup, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { I18nProvider } from '../i18n/i18n-provider.tsx'
import type { AllMessages } from '../i18n/message-key.ts'
import { ListBody } from './list-body.tsx'

afterEach(cleanup)

test('placeholders come with a long wait only, and take no row away', () => {
  vi.useFakeTimers()
  const show = (isLoading: boolean) => (
    <I18nProvider locale="en" messages={{} as AllMessages}>
      <ListBody isLoading={isLoading} isFailed={false} emptyText="Nothing" onRetry={() => {}}>
        <p>Monday</p>
      </ListBody>
    </I18nProvider>
  )
  const { container, rerender } = render(show(true))
  const placeholders = () => container.querySelectorAll('.animate-pulse').length

  act(() => void vi.advanceTimersByTime(199))
  expect(placeholders()).toBe(0)
  act(() => void vi.advanceTimersByTime(1))
  expect(placeholders()).toBe(3)
  screen.getByText('Monday')
  rerender(show(false))
  expect(placeholders()).toBe(0)
  vi.useRealTimers()
})
