import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { Suspense, useState } from 'react'
import { expect, test, vi } from 'vitest'
import { Contained } from './contained.tsx'
import { lateView } from './late-view.tsx'

test('a view whose code couldn’t be loaded is drawn at the next try', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const load = vi.fn(() => Promise.reject<{ Trial: () => string }>(new Error('offline')))
  const View = lateView(load, 'Trial')
  function Page() {
    const [tries, setTries] = useState(1)
    return (
      <>
        <button onClick={() => setTries(tries + 1)}>Try again</button>
        <Contained content={tries}>
          <Suspense fallback="Loading">
            <View />
          </Suspense>
        </Contained>
      </>
    )
  }
  render(<Page />)
  await vi.waitFor(() => expect(screen.queryByText('Loading')).toBeNull())

  load.mockResolvedValue({ Trial: () => 'Whole' })
  await userEvent.click(screen.getByRole('button'))
  await screen.findByText('Whole')
})
