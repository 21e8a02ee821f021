import { Checkbox } from 'kivo-components/checkbox.tsx'
import { toast } from 'kivo-components/toast.tsx'
import { cn } from 'kivo-design/cn.ts'
import type { FolderEntry } from 'kivo-shared/api/library.ts'
import { useState } from 'react'
import { ConfirmDialog } from '../../components/confirm-dialog.tsx'
import type { DialogProps } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { tellFailure } from '../../lib/tell-failure.ts'
import { moveFolderToTrash } from './actions.ts'
import { useListedFolder } from './store.ts'

interface FolderMoveToTrashDialogProps extends DialogProps {
  folder: FolderEntry
}

/** Asks before a folder goes to the trash, and whether its notes go along. */
export function FolderMoveToTrashDialog({
  open,
  onOpenChange,
  folder: asked,
}: FolderMoveToTrashDialogProps) {
  const { t } = useIntl()
  const folder = useListedFolder(asked)
  const [withNotes, setWithNotes] = useState(false)
  const { noteCount } = folder

  function close(isOpen: boolean) {
    if (!isOpen) setWithNotes(false)
    onOpenChange(isOpen)
  }

  async function move() {
    try {
      const isMoved = await moveFolderToTrash(folder, withNotes)
      if (isMoved) toast.success(t('kivo_common_move_success_toast'))
    } catch (error) {
      tellFailure(error, '[folders] The folder could not be moved', {
        failed: 'kivo_common_move_failed_toast',
      })
    }
  }

  return (
    <ConfirmDialog
      open={open}
      onOpenChange={close}
      title={t('kivo_dashboard_0_1_0_move_to_trash')}
      description={t(
        noteCount > 0
          ? 'kivo_dashboard_0_1_0_move_folder_keep_notes_confirm'
          : 'kivo_dashboard_0_1_0_move_empty_folder_confirm',
      )}
      confirmLabel={t('kivo_dashboard_0_1_0_move_to_trash')}
      confirmVariant="dangerous"
      onConfirm={move}
    >
      {noteCount > 0 && (
        <label
          className={cn(
            'flex cursor-pointer items-center gap-2 justify-self-start type-caption-14 select-none',
            withNotes && 'text-danger',
          )}
        >
          <Checkbox
            size={20}
            checked={withNotes}
            onCheckedChange={(checked) => setWithNotes(checked === true)}
            className="data-[state=checked]:text-danger"
          />
          {noteCount === 1
            ? t('kivo_dashboard_0_1_0_also_move_note')
            : t('kivo_dashboard_0_1_0_also_move_notes', noteCount)}
        </label>
      )}
    </ConfirmDialog>
  )
}
