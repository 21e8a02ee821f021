import { VS2026061701 } from 'kivo-shared/analytics/workbench-events.ts'
import { useEffect } from 'react'
import { ConfirmDialog } from '../../components/confirm-dialog.tsx'
import type { DialogProps } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { leaveForGood } from './actions.ts'

export function DeleteAccountDialog(props: DialogProps) {
  const { t } = useIntl()
  const { open } = props
  useEffect(() => {
    if (open) VS2026061701()
  }, [open])

  return (
    <ConfirmDialog
      title={t('kivo_dashboard_0_1_0_delete_account_recover')}
      description={t('kivo_dashboard_0_1_0_delete_account_subscription')}
      confirmLabel={t('kivo_dashboard_0_1_0_delete_account')}
      confirmVariant="dangerous"
      onConfirm={leaveForGood}
      {...props}
    />
  )
}
