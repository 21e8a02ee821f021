import type { NoteListEntry } from 'kivo-shared/api/library.ts'

const missing = {
  noteName: '',
  noteType: '',
  noteSize: '',
  noteLength: '',
  folderId: '',
  folderName: '',
  isSample: false,
} satisfies Partial<NoteListEntry>

/**
 * The notes of an answer, each with every text that the lists read: one odd entry must not cost the
 * others. Nothing stands for an empty list; anything else that is no list is a failure.
 */
export function soundNotes(answer: unknown): readonly NoteListEntry[] {
  if (answer == null) return []
  if (!Array.isArray(answer)) throw new TypeError('The notes are no list')
  return (answer as readonly (NoteListEntry | null)[]).flatMap((note) => {
    if (!note?.noteId) return []
    return isSound(note) ? note : { ...missing, ...withoutNulls(note) }
  })
}

const isSound = ({ noteName, noteType }: NoteListEntry) =>
  typeof noteName === 'string' && typeof noteType === 'string'

function withoutNulls(note: NoteListEntry): NoteListEntry {
  const filled = Object.entries(note).filter(([, value]) => value !== null)
  return Object.fromEntries(filled) as unknown as NoteListEntry
}
