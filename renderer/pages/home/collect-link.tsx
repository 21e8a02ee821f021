import { ssCollectLink } from 'kivo-shared/storage.ts'
import { useState } from 'react'
import { lateDialog } from '../../components/late-dialog.tsx'
import { useRouter } from '../../lib/navigation/navigation.tsx'
import { getNoteDetailHref, getSharedNoteHref } from '../../lib/navigation/places.ts'

const CollectNoteDialog = lateDialog(
  () => import('../../library/collected/collect-note-dialog.tsx'),
  'CollectNoteDialog',
)

/** Offers to add the shared note whose link brought the user here. */
export function CollectLink() {
  const router = useRouter()
  const [shareUrl] = useState(() => ssCollectLink.get()?.shareUrl)
  const [isOpen, setIsOpen] = useState(true)
  if (!shareUrl) return null

  return (
    <CollectNoteDialog
      open={isOpen}
      onOpenChange={setIsOpen}
      shareUrl={shareUrl}
      onCollected={(target) =>
        router.push(
          target.kind === 'note'
            ? getNoteDetailHref(target.noteId)
            : getSharedNoteHref(target.collectId),
        )
      }
    />
  )
}
