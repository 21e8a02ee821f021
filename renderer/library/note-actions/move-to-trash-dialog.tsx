import type { ComponentProps } from 'react'
import { ConfirmDialog } from '../../components/confirm-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'

type MoveToTrashDialogProps = Omit<ComponentProps<typeof ConfirmDialog>, 'title'>

/** Asks before one or many notes go to the trash. */
export function MoveToTrashDialog(props: MoveToTrashDialogProps) {
  const { t } = useIntl()
  return (
    <ConfirmDialog
      title={t('kivo_dashboard_0_1_0_confirm_proceed')}
      confirmLabel={t('kivo_dashboard_0_1_0_move_to_trash')}
      confirmVariant="dangerous"
      {...props}
    />
  )
}
