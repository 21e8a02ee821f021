import { act, render } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { RecordStatus, useStreamingStore } from '../../stores/streaming-store.ts'
import { useUserStore } from '../../stores/user-store.ts'
import { Arrival } from './arrival.tsx'
import { takeErrand } from './errand.ts'

vi.mock('./errand.ts')

test('a recording that begins before the plan is known isn’t covered by what follows', async () => {
  vi.mocked(takeErrand).mockResolvedValue(null)
  useStreamingStore.setState({ recordStatus: RecordStatus.Recording })
  render(<Arrival />)
  act(() => useUserStore.setState({ userid: '7', isSubscriptionInitialized: true }))
  await vi.dynamicImportSettled()
  expect(takeErrand).not.toHaveBeenCalled()

  act(() => useStreamingStore.getState().reset())
  await expect.poll(() => vi.mocked(takeErrand).mock.calls.length).toBe(1)
})
