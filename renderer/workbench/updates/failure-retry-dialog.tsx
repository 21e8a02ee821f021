import type { DialogProps } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { FailureDescription } from './failure-description.tsx'
import { useUpdateStore } from './store.ts'
import { UpdateDialog } from './update-dialog.tsx'
import { resolveReleaseStep } from './update-step.ts'

export function FailureRetryDialog({ open, onOpenChange }: DialogProps) {
  const { t } = useIntl()
  const step = useUpdateStore(({ state }) => resolveReleaseStep(state))
  return (
    <UpdateDialog
      open={open}
      onClose={() => onOpenChange(false)}
      title={t('kivo_dashboard_0_1_0_update_failed_title')}
      description={<FailureDescription />}
      step={step}
    />
  )
}
