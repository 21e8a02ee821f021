import { setPendingToast } from 'kivo-components/toast.tsx'
import { AC2026061701 } from 'kivo-shared/analytics/workbench-events.ts'
import { describeError } from 'kivo-shared/describe-error.ts'
import { emitAuthInvalidated } from 'kivo-shared/event-bus.ts'
import { translate } from '../../i18n/translate.ts'
import { deleteAccount, logout } from '../../lib/calls/account.ts'
import { confirmSignOut } from '../../recording/unsent-sound/actions.ts'
import { useCloseGuardStore } from '../../stores/close-guard-store.ts'

/** Deletes the user's account and ends the session; false when the account is still there. */
export async function leaveForGood(): Promise<boolean> {
  AC2026061701()
  if (!(await confirmSignOut())) return false

  const { disarm, rearm } = useCloseGuardStore.getState()
  disarm()
  try {
    await deleteAccount()
  } catch (error) {
    rearm()
    console.error('deleteAccount failed:', describeError(error))
    return false
  }

  setPendingToast({
    channel: 'login',
    type: 'success',
    message: translate('kivo_common_toast_delete_success_toast'),
  })
  // Nothing is left to stay signed in to, whatever the service answers.
  await logout({ disableNetworkErrorToast: true }).catch((error: unknown) => {
    console.error('Logout failed:', describeError(error))
  })
  emitAuthInvalidated('logout')
  return true
}
