interface StartDeps {
  /** Ends the start when the user doesn't want it any more. */
  signal: AbortSignal
  setStarting: (isStarting: boolean) => void
  captureMic: () => Promise<unknown>
  releaseMic: () => void
  trackMicPermission: (result: 'allow' | 'deny') => void
  /** Gives the new note's id. */
  createNote: () => Promise<string>
  /** The note came when nobody wanted it any more. */
  discardNote: (noteId: string) => void
  navigate: (noteId: string) => void
  onCaptureError: (error: unknown) => void
  onStartFailed: (error: unknown) => void
}

/** Takes the microphone, makes a note once it is there, and opens the note to record. */
export async function runStartRecording(deps: StartDeps): Promise<void> {
  const { signal, setStarting, releaseMic, trackMicPermission } = deps
  setStarting(true)
  signal.addEventListener('abort', releaseMic)
  try {
    await deps.captureMic()
  } catch (error) {
    if (signal.aborted) return
    trackMicPermission('deny')
    deps.onCaptureError(error)
    setStarting(false)
    return
  }
  trackMicPermission('allow')

  try {
    const noteId = await deps.createNote()
    if (signal.aborted) return deps.discardNote(noteId)
    // From here on the microphone is the note's.
    signal.removeEventListener('abort', releaseMic)
    deps.navigate(noteId)
  } catch (error) {
    if (signal.aborted) return
    releaseMic()
    deps.onStartFailed(error)
    setStarting(false)
  }
}
