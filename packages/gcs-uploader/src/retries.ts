import { UploadError } from './errors.ts'

/** After the first attempt; the waits before them grow from one second to sixteen. */
export const MAX_NETWORK_RETRIES = 5
export const RETRY_BASE_DELAY_MS = 1000

export interface RetryOptions {
  sleep?: (milliseconds: number) => Promise<void>
  /** Comes before every attempt, counted from 0, and can fail like it. */
  onAttemptStart?: (attempt: number) => void | Promise<void>
  /** Comes before the wait; `retry` counts from 1. */
  onRetry?: (retry: number, delayMs: number, failure: unknown) => void
  /** Comes after the wait; its failure is final. */
  afterBackoff?: () => void | Promise<void>
}

/** Tries again for as long as the network may be to blame, and as the budget lasts. */
export async function withRetries<Result>(
  operation: () => Promise<Result>,
  options: RetryOptions = {},
): Promise<Result> {
  const { sleep = wait, onAttemptStart, onRetry, afterBackoff } = options
  for (let attempt = 0; ; attempt++) {
    try {
      await onAttemptStart?.(attempt)
      return await operation()
    } catch (failure) {
      const isWorthIt = failure instanceof UploadError && failure.code === 'NETWORK'
      if (!isWorthIt || attempt >= MAX_NETWORK_RETRIES) throw failure

      const delayMs = RETRY_BASE_DELAY_MS * 2 ** attempt
      onRetry?.(attempt + 1, delayMs, failure)
      await sleep(delayMs)
      await afterBackoff?.()
    }
  }
}

function wait(milliseconds: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, milliseconds))
}
