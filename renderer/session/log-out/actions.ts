import { emitAuthInvalidated } from 'kivo-shared/event-bus.ts'
import { logout } from '../../lib/calls/account.ts'
import { tellFailure } from '../../lib/tell-failure.ts'
import { confirmSignOut } from '../../recording/unsent-sound/actions.ts'
import { useCloseGuardStore } from '../../stores/close-guard-store.ts'

/** Signs out on the service first; only then does the session end here. */
async function handleLogout(): Promise<void> {
  if (!(await confirmSignOut())) return

  const { disarm, rearm } = useCloseGuardStore.getState()
  disarm()
  try {
    await logout()
    emitAuthInvalidated('logout')
  } catch (error) {
    rearm()
    tellFailure(error, 'Logout failed', {
      refused: 'kivo_dashboard_0_1_0_speaker_operation_failed',
    })
  }
}

export function useLogout() {
  return { handleLogout }
}
