import { lazy, Suspense, useEffect } from 'react'
import { getBridge } from '../../lib/bridge/get-bridge.ts'
import { useEnvironmentSwitchStore } from './store.ts'

const EnvironmentSwitchDialogs = lazy(async () => ({
  default: (await import('./environment-switch-dialogs.tsx')).EnvironmentSwitchDialogs,
}))

/** Lets a debug build change its environment; every other build has nothing to switch. */
export function EnvironmentSwitchEffect() {
  const canSwitch = getBridge().environment !== null

  useEffect(() => {
    if (canSwitch) useEnvironmentSwitchStore.getState().init()
  }, [canSwitch])

  return (
    canSwitch && (
      <Suspense>
        <EnvironmentSwitchDialogs />
      </Suspense>
    )
  )
}
