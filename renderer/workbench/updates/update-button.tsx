import { Button } from 'kivo-design/button.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import type { MessageKey } from '../../i18n/message-key.ts'
import { checkForUpdates } from './actions.ts'
import { useUpdateStore } from './store.ts'
import { formatProgressPercent, type UpdateStep } from './update-step.ts'

const { download, requestInstall } = useUpdateStore.getState()

interface StepLook {
  text: MessageKey
  /** Missing while there is nothing to do but wait. */
  act?: () => unknown
  isLoading?: boolean
}

const looks: Record<UpdateStep, StepLook> = {
  check: { text: 'kivo_dashboard_0_1_0_update_check', act: checkForUpdates },
  checking: { text: 'kivo_dashboard_0_1_0_update_checking', isLoading: true },
  upgrade: { text: 'kivo_dashboard_0_1_0_update_upgrade', act: download },
  downloading: { text: 'kivo_dashboard_0_1_0_update_downloading' },
  restart: { text: 'kivo_dashboard_0_1_0_update_restart_to_install', act: requestInstall },
  installing: { text: 'kivo_dashboard_0_1_0_update_installing', isLoading: true },
}

/** A dialog's button for the next step of an update. */
export function UpdateButton({ step }: { step: UpdateStep }) {
  const { t } = useIntl()
  const percent = useUpdateStore(({ state }) => formatProgressPercent(state))
  const { text, act, isLoading } = looks[step]
  return (
    <Button size="dialog" disabled={!act} loading={isLoading} onClick={() => void act?.()}>
      {step === 'downloading' && percent ? `${t(text)} ${percent}` : t(text)}
    </Button>
  )
}
