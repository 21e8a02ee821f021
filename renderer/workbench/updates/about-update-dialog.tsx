import type { DialogProps } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { getBridge } from '../../lib/bridge/get-bridge.ts'
import { useUpdateStore } from './store.ts'
import { UpdateDialog } from './update-dialog.tsx'
import { resolveAboutStep } from './update-step.ts'

/** "About Kivo": which version runs, and whether there is a newer one. */
export function AboutUpdateDialog({ open, onOpenChange }: DialogProps) {
  const { t } = useIntl()
  const step = useUpdateStore((store) => resolveAboutStep(store.state, store.manualChecking))
  const version = useUpdateStore(({ state }) => state.currentVersion) ?? '-'
  const build = useUpdateStore(({ state }) => state.currentBuild) ?? 0
  const signature = useUpdateStore(({ state }) => state.signature) ?? 'unsigned'
  // Only those who build Kivo can switch its environment.
  const isDebugBuild = getBridge().environment !== null

  return (
    <UpdateDialog
      open={open}
      onClose={() => onOpenChange(false)}
      title={t('kivo_dashboard_0_1_0_update_software_update')}
      description={
        isDebugBuild
          ? t('kivo_dashboard_0_1_0_update_current_version_debug', version, build, signature)
          : t('kivo_dashboard_0_1_0_update_current_version', version)
      }
      step={step}
    />
  )
}
