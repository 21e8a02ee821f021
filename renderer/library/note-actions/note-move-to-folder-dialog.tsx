import type { FolderEntry } from 'kivo-shared/api/library.ts'
import { moveNote } from './actions.ts'
import { MoveToFolderDialog } from './move-to-folder-dialog.tsx'
import type { NoteDialogProps } from './note-target.ts'

export function NoteMoveToFolderDialog({ note, callbacks, ...dialog }: NoteDialogProps) {
  async function move(target: FolderEntry) {
    const answer = await moveNote(note, target)
    if (answer === true) callbacks?.onOperationSuccess?.()
    return answer
  }
  return <MoveToFolderDialog folderId={note.folderId} onConfirm={move} {...dialog} />
}
