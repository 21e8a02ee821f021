interface Pauses {
  /** Runs the action when no further call has come for this many milliseconds. */
  pause: number
  /** Runs the action no later than this many milliseconds after the first call, even if more keep coming. */
  longest: number
}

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
