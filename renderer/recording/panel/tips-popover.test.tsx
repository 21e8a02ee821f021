import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { expect, test } from 'vitest'
import { TipsPopover, TipsPopoverContent, TipsPopoverTrigger } from './tips-popover.tsx'

test('a tip that comes and goes leaves the focus where the user is typing', async () => {
  const page = (isOpen: boolean) => (
    <>
      <input />
      <TipsPopover open={isOpen}>
        <TipsPopoverTrigger>Network</TipsPopoverTrigger>
        <TipsPopoverContent>No internet connection</TipsPopoverContent>
      </TipsPopover>
    </>
  )
  const { rerender } = render(page(false))
  const field = screen.getByRole<HTMLInputElement>('textbox')
  await userEvent.type(field, 'Thanks')
  rerender(page(true))
  await userEvent.keyboard(' for')
  rerender(page(false))
  await expect.poll(() => screen.queryByText('No internet connection')).toBeNull()
  // The primitive moves the focus a moment after the tip has gone.
  await new Promise((done) => setTimeout(done))
  await userEvent.keyboard(' Kivo')
  expect(field.value).toBe('Thanks for Kivo')
})
