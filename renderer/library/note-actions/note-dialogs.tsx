import type { NoteListEntry } from 'kivo-shared/api/library.ts'
import { dialogSet } from '../../components/dialog-set.tsx'
import { lateDialog, type DialogProps } from '../../components/late-dialog.tsx'

export type NoteTarget = Pick<
  NoteListEntry,
  'noteId' | 'noteName' | 'noteSource' | 'folderId' | 'collectId'
>

/** For whoever shows the note itself; the lists follow by themselves. */
export interface NoteCallbacks {
  onRenameSuccess?: (noteId: string, noteName: string) => void
  onDeleteSuccess?: (noteId: string) => void
  onOperationSuccess?: () => void
}

export interface NoteDialogProps extends DialogProps {
  note: NoteTarget
  callbacks?: NoteCallbacks
}

/** The dialogs behind every menu of a note, once for the whole workbench. */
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
