interface Pauses {
  /** Runs the action when no further call has come for so many milliseconds. */
  pause: number
  /** Runs it this long after the first call, however many follow. */
  longest: number
}

/** Runs an action once for many calls. */
export function debounce(action: () => void, { pause, longest }: Pauses): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined
  let latest: number | undefined

  function run() {
    latest = undefined
    action()
  }
  return () => {
    const now = performance.now()
    latest ??= now + longest
    clearTimeout(timer)
    timer = setTimeout(run, Math.min(pause, latest - now))
  }
}
