import { translate } from '../i18n/translate.ts'
import { isRecordingOrUploadBusy } from './busy.ts'
import { confirmNavigationIfGuarded, useNavigationGuardStore } from './navigation-guard-store.ts'

/** Whether the whole page may end, and with it what runs in it; asks the user where that is lost. */
export function confirmPageEnd(): boolean {
  if (useNavigationGuardStore.getState().message !== null) return confirmNavigationIfGuarded()
  return (
    !isRecordingOrUploadBusy() || window.confirm(translate('kivo_dashboard_0_1_0_unsaved_warning'))
  )
}
