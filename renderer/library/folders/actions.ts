import { getFolderList } from '../../lib/calls/library.ts'
import { useFolderStore } from './store.ts'

const { getState, setState } = useFolderStore

/** Loads what lies in the folder in sight. Fails when it can't be loaded; the list shows that too. */
export async function fetchFolderData(): Promise<void> {
  const { isFetching, currentFolderId: folderId } = getState()
  if (isFetching || folderId === null) return

  const isInSight = () => getState().currentFolderId === folderId
  setState({ isFetching: true, isFailed: false, folderList: [], noteList: [] })
  try {
    const { folderList, noteList } = await getFolderList({ folderId, type: 3 })
    if (isInSight()) setState({ folderList, noteList })
  } catch (error) {
    if (isInSight()) {
      setState({ isFailed: true })
      throw error
    }
  } finally {
    setState({ isFetching: false })
  }
  // Another folder was opened meanwhile, and its own fetch was left to this one.
  if (!isInSight()) await fetchFolderData()
}
