import { ConfirmDialog } from '../../components/confirm-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { usePathname } from '../../lib/navigation/navigation.tsx'
import { cancelDelete, deleteNote } from './actions.ts'
import type { NoteDialogProps } from './note-dialogs.tsx'

/** For good, past the trash. */
export function NoteDeleteDialog({ note, ...dialog }: NoteDialogProps) {
  const { t } = useIntl()
  const pathname = usePathname()
  return (
    <ConfirmDialog
      title={t('kivo_dashboard_0_1_0_confirm_proceed')}
      description={t('kivo_dashboard_0_1_0_delete_warning')}
      confirmLabel={t('kivo_common_delete')}
      confirmVariant="dangerous"
      onConfirm={() => deleteNote(note, pathname)}
      onCancel={() => cancelDelete(note, pathname)}
      {...dialog}
    />
  )
}
