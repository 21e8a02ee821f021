import { useIntl } from '../../i18n/i18n-provider.tsx'
import { moveNoteToTrash } from './actions.ts'
import { MoveToTrashDialog } from './move-to-trash-dialog.tsx'
import type { NoteDialogProps } from './note-dialogs.tsx'

export function NoteMoveToTrashDialog({ note, ...dialog }: NoteDialogProps) {
  const { t } = useIntl()
  return (
    <MoveToTrashDialog
      description={t('kivo_dashboard_0_1_0_move_note_confirm')}
      onConfirm={() => moveNoteToTrash(note)}
      {...dialog}
    />
  )
}
