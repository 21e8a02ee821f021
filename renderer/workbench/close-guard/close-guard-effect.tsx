import { lazy, Suspense, useEffect, useState } from 'react'
import { useCloseGuardStore } from '../../stores/close-guard-store.ts'

const CloseGuardDialog = lazy(async () => ({
  default: (await import('./close-guard-dialog.tsx')).CloseGuardDialog,
}))

/** Keeps the window from closing on work in progress; the question's code comes with the first one. */
export function CloseGuardEffect() {
  const [wasAsked, setWasAsked] = useState(false)

  useEffect(() => {
    useCloseGuardStore.getState().init()
    return useCloseGuardStore.subscribe(({ confirmOpen }) => {
      if (confirmOpen) setWasAsked(true)
    })
  }, [])

  return (
    wasAsked && (
      <Suspense>
        <CloseGuardDialog />
      </Suspense>
    )
  )
}
