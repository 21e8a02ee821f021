import type { NoteListEntry } from 'kivo-shared/api/library.ts'
import { describeError } from 'kivo-shared/describe-error.ts'
import { getNoteList } from '../../lib/calls/library.ts'
import { registerRecoveryTask } from '../../lib/network-recovery.ts'
import { soundNotes } from '../sound-notes.ts'
import { useNoteListStore } from './store.ts'

const { getState, setState } = useNoteListStore

/** Changes that a running fetch may have missed. */
let missedChanges = 0

/**
 * Loads the notes, for whoever waits for them: a failure shows in the list. What the list shows now
 * stays until then, so that a quick answer changes only what is new.
 */
export async function fetchNoteListData(): Promise<void> {
  if (getState().isFetching) return
  setState({ isFetching: true, isLoading: true })
  const list = await requestNotes()
  setState({
    isFetching: false,
    isLoading: false,
    isInitialized: true,
    isFailed: !list,
    list: list ?? [],
  })
}

/** Brings the list up to date after a change; the notes stay in sight. */
export async function silentFetchNoteListData(): Promise<void> {
  if (getState().isFetching) missedChanges += 1
  else await refreshNotes()
}

/** Gives the notes that it stored; nothing when they couldn't be loaded. */
export async function refreshNotes(): Promise<readonly NoteListEntry[] | undefined> {
  setState({ isFetching: true })
  const list = await requestNotes()
  setState(list ? { isFetching: false, isFailed: false, list } : { isFetching: false })
  return list
}

async function requestNotes(): Promise<readonly NoteListEntry[] | undefined> {
  try {
    return await getLatestNotes()
  } catch (error) {
    console.error('[note-list] The notes could not be loaded:', describeError(error))
    return undefined
  }
}

/** An answer from before a change would bring a deleted note back, so it is asked for again. */
async function getLatestNotes(): Promise<readonly NoteListEntry[]> {
  const before = missedChanges
  const list = await getNoteList()
  if (before !== missedChanges) return getLatestNotes()
  return soundNotes(list)
}

registerRecoveryTask(() => {
  const { isInitialized, isFailed } = getState()
  return isInitialized && !isFailed ? silentFetchNoteListData() : fetchNoteListData()
})
