import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { useTrashStore } from '../../library/trash/store.ts'
import { RecordStatus, useStreamingStore } from '../../stores/streaming-store.ts'
import { useUserStore } from '../../stores/user-store.ts'
import { reviewSoundCopies } from './actions.ts'
import { UnsentSoundEffect } from './unsent-sound-effect.ts'

vi.mock('./actions.ts')
vi.mock('../../lib/idle.ts', () => ({ runIdleTask: (task: () => void) => task() }))

test('a visit to the trash costs a failed recording none of its sound', async () => {
  renderHook(UnsentSoundEffect)
  const visitTrash = (userid: string) => {
    act(() => useTrashStore.getState().openDialog())
    useUserStore.setState({ userid })
    act(() => useTrashStore.getState().closeDialog())
  }
  useStreamingStore.setState({ recordStatus: RecordStatus.Stopped, isCompleted: true })
  visitTrash('while it waits for "Retry"')
  useStreamingStore.getState().reset()
  visitTrash('after it was left')
  await expect.poll(() => vi.mocked(reviewSoundCopies).mock.calls).toEqual([['after it was left']])
})
