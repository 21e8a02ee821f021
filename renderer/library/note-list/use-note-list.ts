import { useEffect } from 'react'
import { fetchNoteListData, silentFetchNoteListData } from './fetch-notes.ts'
import { useNoteListStore } from './store.ts'

const { getState } = useNoteListStore

/** The notes for views; the first view that asks for them starts loading them. */
export function useNoteList() {
  const state = useNoteListStore()

  useEffect(() => {
    if (!getState().isInitialized) void fetchNoteListData()
  }, [])

  return {
    ...state,
    deleteNote,
    renameNote,
    fetchNoteList: fetchNoteListData,
    silentFetchNoteList: silentFetchNoteListData,
  }
}

function deleteNote(noteId: string) {
  getState().deleteNote(noteId)
  void silentFetchNoteListData()
}

function renameNote(noteId: string, noteName: string) {
  getState().renameNote(noteId, noteName)
  void silentFetchNoteListData()
}
