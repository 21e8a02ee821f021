/** Sound comes about four times a second; after a gap this long the computer has slept. */
const LONGEST_GAP_MS = 2000

/**
 * A clock that runs while sound is heard and stands while none is: a computer that sleeps records
 * nothing, yet on some systems its other clocks run on.
 */
export function createRecordedTime() {
  let heardAt = performance.now()
  let missed = 0
  const gap = () => Math.max(0, performance.now() - heardAt - LONGEST_GAP_MS)

  return {
    hear() {
      missed += gap()
      heardAt = performance.now()
    },
    now: () => performance.now() - missed - gap(),
  }
}
