import { createContext, useCallback, useContext } from 'react'
import { refreshNote } from './actions.ts'
import { useOpenNoteId } from './use-note.ts'

type Renew = () => Promise<void>

/** For a note that has no store, such as another user's. */
export const AddressRenewalContext = createContext<Renew | null>(null)

/** The addresses of a note's files run out: this fetches the note again, and new ones with it. */
export function useAddressRenewal(): Renew {
  const noteId = useOpenNoteId()
  const refreshOpenNote = useCallback(() => refreshNote(noteId), [noteId])
  return useContext(AddressRenewalContext) ?? refreshOpenNote
}
