import { useEffect } from 'react'
import { useBlocker } from 'react-router'
import {
  confirmNavigationIfGuarded,
  useNavigationGuardStore,
} from '../stores/navigation-guard-store.ts'

/** Holds a step back or forward until the user has confirmed it; links ask for themselves. */
export function useHistoryGuard() {
  const blocker = useBlocker(
    ({ historyAction }) =>
      historyAction === 'POP' && useNavigationGuardStore.getState().message !== null,
  )

  useEffect(() => {
    if (blocker.state !== 'blocked') return
    if (confirmNavigationIfGuarded()) blocker.proceed()
    else blocker.reset()
  }, [blocker])
}
