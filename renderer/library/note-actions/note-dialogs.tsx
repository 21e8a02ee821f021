import { dialogSet } from '../../components/dialog-set.tsx'
import { lateDialog } from '../../components/late-dialog.tsx'

/** The dialogs behind every menu of a note; the whole workbench shares them. */
export const { open: openNoteDialog, Dialogs: NoteDialogs } = dialogSet({
  move: lateDialog(() => import('./note-move-to-folder-dialog.tsx'), 'NoteMoveToFolderDialog'),
  rename: lateDialog(() => import('./note-rename-dialog.tsx'), 'NoteRenameDialog'),
  trash: lateDialog(() => import('./note-move-to-trash-dialog.tsx'), 'NoteMoveToTrashDialog'),
  delete: lateDialog(() => import('./note-delete-dialog.tsx'), 'NoteDeleteDialog'),
  uncollect: lateDialog(
    () => import('../collected/shared-delete-collect-dialog.tsx'),
    'SharedDeleteCollectDialog',
  ),
})
