import { isRefusal, isUnanswered } from '../lib/requests/errors.ts'

/** How long the service may take to carry out a call that has been given up here. */
const LATE_MS = 2 * 60 * 1000

let lateUntil = 0

/** Whether something may still happen that this device has asked for, and was told to have failed. */
export const mayComeLate = () => performance.now() < lateUntil

/**
 * Waits for a call that changes something. When its answer gets lost, it may have been carried out all
 * the same: what the service keeps by now tells, and the reply is nothing. The browser may also have sent
 * it a second time by itself, and that one was answered with `refusal`.
 */
export async function orDone<Reply, Kept>(
  call: Promise<Reply>,
  look: () => Promise<Kept>,
  isDone: (kept: Kept) => boolean,
  refusal?: number,
): Promise<Reply | undefined> {
  try {
    return await call
  } catch (error) {
    const isRepeated = refusal !== undefined && isRefusal(error, refusal)
    if (!isUnanswered(error) && !isRepeated) throw error
    lateUntil = performance.now() + LATE_MS
    if (await look().then(isDone, () => false)) return undefined
    throw error
  }
}
