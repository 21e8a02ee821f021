import { createStorage } from 'kivo-shared/storage.ts'

const QUOTA_PENDING_KEY = 'kivo:desktop-quota-pending'
const QUOTA_PENDING_TTL_MS = 2 * 60 * 60 * 1000

const stored = createStorage(QUOTA_PENDING_KEY)

/** Remembers that the user was sent to buy credits, so that the way back is taken for theirs. */
export const lsDesktopQuotaPending = {
  mark: () => stored.set(String(Date.now())),

  /** Another purchase was begun, so the one of credits was given up. */
  clear: stored.remove,

  /** Whether credits were being bought lately; the mark counts once. */
  consume(now = Date.now()): boolean {
    const time = Number(stored.get() ?? NaN)
    if (!Number.isFinite(time)) return false
    stored.remove()
    return now - time < QUOTA_PENDING_TTL_MS
  },
}
