import { useWhileOpen } from '../../hooks/use-opening.ts'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { moveNoteToTrash } from './actions.ts'
import { MoveToTrashDialog } from './move-to-trash-dialog.tsx'
import type { NoteDialogProps } from './note-target.ts'

export function NoteMoveToTrashDialog({ note, callbacks, ...dialog }: NoteDialogProps) {
  const { t } = useIntl()
  const tellMoved = useWhileOpen(dialog.open, callbacks?.onDeleteSuccess)

  async function move() {
    const isMoved = await moveNoteToTrash(note)
    if (isMoved) tellMoved(note.noteId)
    return isMoved
  }

  return (
    <MoveToTrashDialog
      description={t('kivo_dashboard_0_1_0_move_note_confirm')}
      onConfirm={move}
      {...dialog}
    />
  )
}
