interface CloseGuardDeps {
  notifyCloseRequested: () => void
  quit: () => void
}

/** Holds the window open while the page has something to lose, until the user confirms. */
export function createCloseGuard({ notifyCloseRequested, quit }: CloseGuardDeps) {
  let enabled = false
  let quitConfirmed = false
  let standingAside = false
  let noteHeld = () => {}

  const isArmed = () => enabled && !quitConfirmed && !standingAside

  return {
    isArmed,

    /** True when the close must be held; the page then asks the user. */
    handleCloseRequest(): boolean {
      if (!isArmed()) return false
      notifyCloseRequested()
      noteHeld()
      return true
    },

    setEnabled(value: unknown) {
      const isEnabled = value === true
      // Whoever agreed to lose something didn't speak of work that begins only now.
      if (isEnabled && !enabled) standingAside = false
      enabled = isEnabled
    },

    confirmClose() {
      quitConfirmed = true
      quit()
    },

    /**
     * Lets every close through until new work begins or `resume` is called. `held` settles when a
     * close is held after all.
     */
    standAside() {
      standingAside = true
      const held = new Promise<void>((resolve) => (noteHeld = resolve))
      const resume = () => {
        standingAside = false
      }
      return { held, resume }
    },
  }
}

export type CloseGuard = ReturnType<typeof createCloseGuard>
