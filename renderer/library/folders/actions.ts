import type { FolderEntry } from 'kivo-shared/api/library.ts'
import { describeError } from 'kivo-shared/describe-error.ts'
import { TrashRCode } from 'kivo-shared/result-codes.ts'
import * as library from '../../lib/calls/library.ts'
import * as trash from '../../lib/calls/trash.ts'
import { isRefusal } from '../../lib/requests/errors.ts'
import { silentFetchNoteListData } from '../note-list/actions.ts'
import { soundNotes } from '../sound-notes.ts'
import { useFolderStore } from './store.ts'

const { getState, setState } = useFolderStore

/** The folder that holds all others, and the notes that lie in none. */
export const ROOT_FOLDER_ID = '0'

/** Changes that a running fetch may have missed. */
let missedChanges = 0

/** Loads what lies in the folder in sight, with placeholders; fails when it can't be loaded. */
export async function fetchFolderData(): Promise<void> {
  const { isFetching, currentFolderId } = getState()
  if (isFetching || currentFolderId === null) return
  setState({ isLoading: true, isFailed: false, folderList: [], noteList: [] })
  await load()
}

/** Brings the folder in sight up to date after a change; its rows stay until then. */
export async function silentFetchFolderData(): Promise<void> {
  const { isFetching, currentFolderId } = getState()
  if (isFetching) missedChanges += 1
  else if (currentFolderId !== null) await load().catch(logFailure)
}

async function load(): Promise<void> {
  const folderId = getState().currentFolderId ?? ROOT_FOLDER_ID
  const before = missedChanges
  const isCurrent = () => getState().currentFolderId === folderId && before === missedChanges

  setState({ isFetching: true })
  try {
    const { folderList, noteList } = await library.getFolderList({ folderId, type: 3 })
    if (isCurrent()) {
      setState({
        folderList: folderList ?? [],
        noteList: soundNotes(noteList),
        isLoading: false,
        isFailed: false,
      })
    }
  } catch (error) {
    if (isCurrent()) {
      // Rows that are in sight are better than none.
      setState(({ isLoading }) => ({ isLoading: false, isFailed: isLoading }))
      throw error
    }
  } finally {
    setState({ isFetching: false })
  }
  // Another folder was opened, or something changed: this answer is too old for either.
  if (!isCurrent()) await load()
}

/** Shows a folder, or the root. */
export async function cdFolder(folderId: string, name = ''): Promise<void> {
  const { clearBreadcrumbs, addBreadcrumb, updateCurrentFolderId } = getState()
  clearBreadcrumbs()
  if (folderId !== ROOT_FOLDER_ID) addBreadcrumb(folderId, name)
  updateCurrentFolderId(folderId)
  setState({ isLoading: true, isFailed: false, folderList: [], noteList: [] })
  await fetchFolderData()
}

export async function createFolder(name: string): Promise<void> {
  await library.createFolder({ name })
  void silentFetchFolderData()
}

export async function renameFolder({ folderId, version }: FolderEntry, name: string) {
  const reply = await followConflict(library.renameFolder({ folderId, version, name }))
  getState().renameFolder(folderId, name, reply.version)
  void silentFetchFolderData()
}

/**
 * `deleteAll` takes the notes along; otherwise they stay, in no folder. Answers false for a folder
 * that was gone already.
 */
export async function moveFolderToTrash({ folderId, version }: FolderEntry, deleteAll = false) {
  let isMoved = true
  try {
    await followConflict(trash.moveFolderToTrash({ folderId, version, deleteAll }))
  } catch (error) {
    if (!isRefusal(error, TrashRCode.ObjectDeleted)) throw error
    isMoved = false
  }
  getState().deleteFolder(folderId)
  void silentFetchFolderData()
  void silentFetchNoteListData()
  return isMoved
}

export async function moveNoteToFolder(noteId: string, targetFolderId: string): Promise<void> {
  const folderId = targetFolderId || ROOT_FOLDER_ID
  await library.moveNote({ folderId, noteId, operateType: 0 })
  getState().moveNote(noteId, folderId)
  void silentFetchFolderData()
  void silentFetchNoteListData()
}

/** A refusal may come of what another device changed first: that has to be seen before a new try. */
async function followConflict<Reply>(call: Promise<Reply>): Promise<Reply> {
  try {
    return await call
  } catch (error) {
    if (isRefusal(error)) void silentFetchFolderData()
    throw error
  }
}

function logFailure(error: unknown) {
  console.error('[folders] The folder could not be loaded:', describeError(error))
}
