import { useState } from 'react'
import type { DialogProps } from '../../components/late-dialog.tsx'
import { NameDialog } from '../../components/name-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { modifyTeamName } from './actions.ts'

const TEAM_NAME_MAX_LENGTH = 20

export function TeamRenameDialog({
  currentName,
  ...dialog
}: DialogProps & { currentName: string }) {
  const { t } = useIntl()
  const [isSaving, setIsSaving] = useState(false)
  const rule = t('kivo_dashboard_0_1_0_team_name_max')

  async function save(name: string) {
    setIsSaving(true)
    const answer = await modifyTeamName(name)
    setIsSaving(false)
    return answer
  }

  return (
    <NameDialog
      title={t('kivo_dashboard_0_1_0_edit_team')}
      description={rule}
      name={currentName}
      placeholder={t('kivo_dashboard_0_1_0_enter_team_name')}
      tooShort={rule}
      maxLength={TEAM_NAME_MAX_LENGTH}
      tooLong={rule}
      onSave={save}
      canCancel={!isSaving}
      {...dialog}
    />
  )
}
