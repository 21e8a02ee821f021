interface CloseGuardDeps {
  notifyCloseRequested: () => void
  quit: () => void
}

/** Holds the window open while the page has something to lose, until the user confirms. */
export function createCloseGuard({ notifyCloseRequested, quit }: CloseGuardDeps) {
  let enabled = false
  let quitConfirmed = false
  let standingAside = false

  const isArmed = () => enabled && !quitConfirmed && !standingAside

  return {
    isArmed,

    /** True when the close must be held; the page then asks the user. */
    handleCloseRequest(): boolean {
      if (!isArmed()) return false
      notifyCloseRequested()
      return true
    },

    setEnabled(value: unknown) {
      enabled = value === true
    },

    confirmClose() {
      quitConfirmed = true
      quit()
    },

    /** Lets every close through until the returned function is called. */
    standAside(): () => void {
      standingAside = true
      return () => {
        standingAside = false
      }
    },
  }
}

export type CloseGuard = ReturnType<typeof createCloseGuard>
