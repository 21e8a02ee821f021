import { lateDialog } from '../../components/late-dialog.tsx'
import { useTrashStore } from './store.ts'

const TrashDialog = lateDialog(() => import('./trash-dialog.tsx'), 'TrashDialog')

/** The trash, for whatever opens it. */
export function TrashHost() {
  const isOpen = useTrashStore((state) => state.isDialogOpen)
  const close = useTrashStore((state) => state.closeDialog)
  return <TrashDialog open={isOpen} onOpenChange={close} />
}
