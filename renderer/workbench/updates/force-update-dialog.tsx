import type { DialogProps } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { FailureDescription } from './failure-description.tsx'
import { useUpdateStore } from './store.ts'
import { UpdateDialog } from './update-dialog.tsx'
import { resolveReleaseStep } from './update-step.ts'

/** Shown when the running version is no longer allowed: the user can do nothing else before the update. */
export function ForceUpdateDialog({ open }: DialogProps) {
  const { t } = useIntl()
  const step = useUpdateStore(({ state }) => resolveReleaseStep(state))
  const hasFailed = useUpdateStore(({ state }) => state.status === 'error')
  return (
    <UpdateDialog
      open={open}
      title={t(
        hasFailed
          ? 'kivo_dashboard_0_1_0_update_failed_title'
          : 'kivo_dashboard_0_1_0_update_force_title',
      )}
      description={hasFailed ? <FailureDescription /> : t('kivo_dashboard_0_1_0_update_force_desc')}
      step={step}
    />
  )
}
