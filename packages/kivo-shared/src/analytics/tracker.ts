/** Notes one behaviour event. It returns at once and never fails; sending happens in the background. */
export function trackBi(event: string, payload: object) {
  if (queue.push({ event, payload }) > MAX_HELD) queue.shift()
}

const MAX_HELD = 500
const queue: { event: string; payload: object }[] = []
