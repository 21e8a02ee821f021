import { ConfirmDialog } from '../../components/confirm-dialog.tsx'
import type { DialogProps } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { useUpdateStore } from '../../stores/update-store.ts'

const { confirmInstall } = useUpdateStore.getState()

/** Asks before an installation ends a recording or an upload. */
export function RecordingConfirmDialog(props: DialogProps) {
  const { t } = useIntl()
  return (
    <ConfirmDialog
      title={t('kivo_dashboard_0_1_0_update_recording_title')}
      description={t('kivo_dashboard_0_1_0_update_recording_desc')}
      confirmLabel={t('kivo_dashboard_0_1_0_update_restart_to_install')}
      onConfirm={() => void confirmInstall()}
      {...props}
    />
  )
}
