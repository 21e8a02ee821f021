import { describeError } from 'kivo-shared/describe-error.ts'
import { useEffect } from 'react'
import { runIdleTask } from '../../lib/idle.ts'
import { useUserStore } from '../../stores/user-store.ts'

/** Looks through the sound that lies on the disk, once its owner is known and the page has time for it. */
export function UnsentSoundEffect() {
  const userId = useUserStore((state) => state.userid)
  useEffect(
    () => (userId ? runIdleTask(() => void review(userId), { timeout: 2000 }) : undefined),
    [userId],
  )
  return null
}

async function review(userId: string): Promise<void> {
  try {
    const { reviewSoundCopies } = await import('./actions.ts')
    await reviewSoundCopies(userId)
  } catch (error) {
    // The next start looks again.
    console.error('[unsent-sound] The review did not come to its end:', describeError(error))
  }
}
