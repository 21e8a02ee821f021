import { dialogSet } from '../../components/dialog-set.tsx'
import { lateDialog } from '../../components/late-dialog.tsx'

const FolderCreateRenameDialog = lateDialog(
  () => import('./folder-create-rename-dialog.tsx'),
  'FolderCreateRenameDialog',
)

/** The dialogs behind the menus of all folders. */
export const { open: openFolderDialog, Dialogs: FolderDialogs } = dialogSet({
  create: FolderCreateRenameDialog,
  rename: FolderCreateRenameDialog,
  trash: lateDialog(() => import('./folder-move-to-trash-dialog.tsx'), 'FolderMoveToTrashDialog'),
})
