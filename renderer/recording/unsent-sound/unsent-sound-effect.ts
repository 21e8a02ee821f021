import { useEffect } from 'react'
import { useUserStore } from '../../stores/user-store.ts'
import { reviewSoundCopies } from './actions.ts'

/** Looks through the sound that lies on the disk, once its owner is known. */
export function UnsentSoundEffect() {
  const userId = useUserStore((state) => state.userid)
  useEffect(() => {
    if (userId) void reviewSoundCopies(userId)
  }, [userId])
  return null
}
