import type { NoteTab } from 'kivo-shared/note-enums.ts'
import { createStorage } from 'kivo-shared/storage.ts'

/** A text of a note, before and after the user has changed it. */
export interface Edit {
  /** Tells it from the note's other texts. */
  id: number
  before: string
  after: string
}

/** The changes in editors, by note and tab. They outlive the page, since a phone may end it in the background. */
export const ssUnsavedEdits = createStorage<Record<string, readonly Edit[] | undefined>>(
  'kivo:unsaved-edits',
  { type: 'session', json: true, like: {} },
)

const keyOf = (noteId: string, tab: NoteTab) => `${noteId} ${tab}`

/** Returns what the user had changed in a tab's text when the page ended. */
export const findUnsavedEdits = (noteId: string, tab: NoteTab): readonly Edit[] =>
  ssUnsavedEdits.get()?.[keyOf(noteId, tab)] ?? []

/** Keeps the changes in an open editor; returns the function that forgets them. */
export function keepUnsavedEdits(noteId: string, tab: NoteTab, edits: readonly Edit[]): () => void {
  const store = (own?: readonly Edit[]) =>
    ssUnsavedEdits.set({ ...ssUnsavedEdits.get(), [keyOf(noteId, tab)]: own })
  store(edits)
  return () => store()
}
