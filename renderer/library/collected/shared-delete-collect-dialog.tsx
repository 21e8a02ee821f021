import { ConfirmDialog } from '../../components/confirm-dialog.tsx'
import { useWhileOpen } from '../../hooks/use-opening.ts'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import type { NoteDialogProps } from '../note-actions/note-target.ts'
import { cancelCollect } from './actions.ts'

/** Asks before a note that somebody else shared leaves the library. */
export function SharedDeleteCollectDialog({ note, callbacks, ...dialog }: NoteDialogProps) {
  const { t } = useIntl()
  const tellRemoved = useWhileOpen(dialog.open, callbacks?.onDeleteSuccess)

  async function remove() {
    const isRemoved = await cancelCollect(note.collectId)
    if (isRemoved) tellRemoved(note.noteId)
    return isRemoved
  }

  return (
    <ConfirmDialog
      title={t('kivo_dashboard_0_1_0_confirm_to_delete_shared_note_title')}
      description={t('kivo_dashboard_0_1_0_confirm_to_delete_shared_note_desc')}
      confirmLabel={t('kivo_common_delete')}
      confirmVariant="dangerous"
      onConfirm={remove}
      {...dialog}
    />
  )
}
