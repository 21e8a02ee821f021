import { useStreamingStore } from '../../stores/streaming-store.ts'

/** 1.28 s of sound. */
const MOST_UNSENT_BYTES = 40 * 1024
const LEAST_MS_BETWEEN_REPORTS = 5000

/**
 * Reports when recorded sound piles up because the network is weak, and when that is over. There is some
 * time between two reports, so that the warning doesn't flicker. Returns the function that ends it.
 */
export function watchBacklog(report: (isWeak: boolean) => void): () => void {
  let reported = false
  let reportedAt = -Infinity
  let timer: ReturnType<typeof setTimeout> | undefined

  function check() {
    clearTimeout(timer)
    const { recordSize, uploadedSize } = useStreamingStore.getState().uploadProgress
    const isWeak = recordSize - uploadedSize > MOST_UNSENT_BYTES
    if (isWeak === reported) return

    const wait = reportedAt + LEAST_MS_BETWEEN_REPORTS - performance.now()
    if (wait > 0) {
      timer = setTimeout(check, wait)
      return
    }
    reported = isWeak
    reportedAt = performance.now()
    report(isWeak)
  }

  const stopListening = useStreamingStore.subscribe((state, before) => {
    if (state.uploadProgress !== before.uploadProgress) check()
  })
  return () => {
    stopListening()
    clearTimeout(timer)
  }
}
