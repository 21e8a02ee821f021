import { toast } from 'kivo-components/toast.tsx'
import { translate } from '../../i18n/translate.ts'
import { useUpdateStore } from './store.ts'

/** Looks for a new version at the user's wish; one that is found shows by itself. */
export async function checkForUpdates(): Promise<void> {
  const result = await useUpdateStore.getState().check()
  if (result === 'latest') toast.success(translate('kivo_dashboard_0_1_0_update_latest_toast'))
  if (result === 'failed') toast.error(translate('kivo_fe_repo_network_error'))
}
