import { NameDialog } from '../../components/name-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { usePathname } from '../../lib/navigation/navigation.tsx'
import { cancelRename, renameNote } from './actions.ts'
import type { NoteDialogProps } from './note-target.ts'

export const maxNameLength = 60

export function NoteRenameDialog({ note, callbacks, ...dialog }: NoteDialogProps) {
  const { t } = useIntl()
  const pathname = usePathname()

  async function save(name: string) {
    const isSaved = await renameNote(note, name, pathname)
    if (isSaved) callbacks?.onRenameSuccess?.(note.noteId, name)
    return isSaved
  }

  return (
    <NameDialog
      title={t('kivo_dashboard_0_1_0_rename_file')}
      description={t('kivo_dashboard_0_1_0_char_rule_notice')}
      name={note.noteName}
      placeholder={t('kivo_dashboard_0_1_0_file_name')}
      maxLength={maxNameLength}
      tooLong={t('kivo_dashboard_0_1_0_rename_exceeded')}
      onSave={save}
      onCancel={() => cancelRename(pathname)}
      {...dialog}
    />
  )
}
