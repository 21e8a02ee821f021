import type { NoteListEntry } from 'kivo-shared/api/library.ts'
import { create } from 'zustand'

export type NoteDialog = 'move' | 'rename' | 'trash' | 'delete' | 'uncollect'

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

interface NoteDialogState {
  dialog: NoteDialog | null
  /** Stays while its dialog fades. */
  note: NoteTarget | null
  callbacks: NoteCallbacks
}

/** The one open dialog about a note. It lies outside the lists, whose rows come and go. */
export const useNoteDialogStore = create<NoteDialogState>()(() => ({
  dialog: null,
  note: null,
  callbacks: {},
}))

export const openNoteDialog = (dialog: NoteDialog, note: NoteTarget, callbacks?: NoteCallbacks) =>
  useNoteDialogStore.setState({ dialog, note, callbacks: callbacks ?? {} })

export const closeNoteDialog = () => useNoteDialogStore.setState({ dialog: null })
