import { moveNote } from './actions.ts'
import { MoveToFolderDialog } from './move-to-folder-dialog.tsx'
import type { NoteDialogProps } from './note-dialogs.tsx'

export function NoteMoveToFolderDialog({ note, ...dialog }: NoteDialogProps) {
  return (
    <MoveToFolderDialog
      folderId={note.folderId}
      onConfirm={(target) => moveNote(note, target)}
      {...dialog}
    />
  )
}
