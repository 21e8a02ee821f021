import { useShallow } from 'zustand/react/shallow'
import { useLasting } from '../../hooks/use-lasting.ts'
import { useFolderStore, type FolderView } from './store.ts'

/** What is to be seen of the open folder: the one before stays while a quick answer is on its way. */
export function useShownFolder(): FolderView & { isWaiting: boolean } {
  const isWaiting = useLasting(
    useFolderStore((state) => state.isLoading),
    200,
  )
  const view = useFolderStore(
    useShallow((state): FolderView => {
      const { currentFolderId, isInUncategorized, folderList, noteList, breadcrumbs } =
        (!isWaiting && state.leaving) || state
      return { currentFolderId, isInUncategorized, folderList, noteList, breadcrumbs }
    }),
  )
  return { ...view, isWaiting }
}
