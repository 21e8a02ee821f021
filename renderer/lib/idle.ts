/** Runs a task when the page has nothing better to do, at the latest after `timeout` ms. */
export function whenIdle(task: () => void, timeout: number): () => void {
  if (!window.requestIdleCallback) {
    const timer = setTimeout(task, 0)
    return () => clearTimeout(timer)
  }
  const handle = window.requestIdleCallback(task, { timeout })
  return () => window.cancelIdleCallback(handle)
}
