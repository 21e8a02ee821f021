import { cleanup, render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { afterEach, expect, test, vi } from 'vitest'
import { ExceptionTips } from './exception-tips.tsx'

afterEach(cleanup)

test('draws only what it is given', () => {
  const { container, rerender } = render(<ExceptionTips />)
  expect(container.querySelectorAll('svg')).toHaveLength(1)
  expect(container.textContent).toBe('')

  rerender(<ExceptionTips description="Nothing here" showPlaceholder={false} />)
  expect(container.querySelector('svg, h2, button')).toBeNull()
  expect(container.textContent).toBe('Nothing here')

  rerender(<ExceptionTips cover={<img alt="Own" src="data:," />} type="noPermission" />)
  expect(screen.getByRole('img', { name: 'Own' })).toBeTruthy()
  expect(container.querySelector('svg')).toBeNull()
})

test('offers a button and a text link that act', async () => {
  const retry = vi.fn()
  const report = vi.fn()
  render(
    <ExceptionTips
      buttonProps={{ children: 'Retry', onClick: retry, variant: 'primary' }}
      textButtonProps={{ children: 'Report', onClick: report, className: 'text-danger' }}
      type="error"
    />,
  )
  await userEvent.click(screen.getByRole('button', { name: 'Retry' }))
  await userEvent.click(screen.getByRole('button', { name: 'Report' }))

  expect(retry).toHaveBeenCalledOnce()
  expect(report).toHaveBeenCalledOnce()
  expect(screen.getByRole('button', { name: 'Retry' }).className).toContain('bg-action')
  expect(screen.getByRole('button', { name: 'Report' }).className).toMatch(
    /text-anchor.*text-danger/,
  )
})
