import { ConfirmDialog } from '../../components/confirm-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import type { NoteDialogProps } from '../note-actions/note-dialogs.tsx'
import { useNoteDialogStore } from '../note-actions/store.ts'
import { cancelCollect } from './actions.ts'

/** Asks before a note that somebody else shared leaves the library. */
export function SharedDeleteCollectDialog({ note, ...dialog }: NoteDialogProps) {
  const { t } = useIntl()

  async function remove() {
    const isRemoved = await cancelCollect(note.collectId)
    if (isRemoved) useNoteDialogStore.getState().callbacks.onDeleteSuccess?.(note.noteId)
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
