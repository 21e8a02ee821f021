import { toast } from 'kivo-components/toast.tsx'
import type { FolderEntry } from 'kivo-shared/api/library.ts'
import { FolderRCode } from 'kivo-shared/result-codes.ts'
import { NameDialog } from '../../components/name-dialog.tsx'
import type { DialogProps } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { isRefusal } from '../../lib/requests/errors.ts'
import { tellFailure } from '../../lib/tell-failure.ts'
import { createFolder, renameFolder } from './actions.ts'
import { useListedFolder } from './store.ts'

const MAX_NAME_LENGTH = 20

interface FolderCreateRenameDialogProps extends DialogProps {
  /** The folder to rename; without one a new one is made. */
  folderInfo?: FolderEntry
  /** Runs after a success. */
  callback?: () => void
}

export function FolderCreateRenameDialog(props: FolderCreateRenameDialogProps) {
  const { callback, ...dialog } = props
  const folderInfo = useListedFolder(props.folderInfo)
  const { t } = useIntl()
  const hint = t('kivo_dashboard_0_1_0_folder_maximum_char', MAX_NAME_LENGTH)
  const texts = folderInfo ? renameTexts : createTexts

  async function save(name: string): Promise<boolean | string> {
    try {
      if (folderInfo) await renameFolder(folderInfo, name)
      else await createFolder(name)
    } catch (error) {
      if (isRefusal(error, FolderRCode.FolderNameInvalid)) {
        return t('kivo_common_please_enter_a_valid_name')
      }
      if (isRefusal(error, FolderRCode.FolderNameExists)) {
        return t('kivo_dashboard_0_1_0_duplicate_folder_name', name)
      }
      return tellFailure(error, '[folders] The name could not be saved', { failed: texts.failure })
    }
    toast.success(t(texts.success))
    callback?.()
    return true
  }

  return (
    <NameDialog
      title={t(texts.title)}
      description={hint}
      name={folderInfo?.name ?? ''}
      placeholder={t('kivo_dashboard_0_1_0_folder_name_input_placeholder')}
      maxLength={MAX_NAME_LENGTH}
      tooLong={hint}
      onSave={save}
      {...dialog}
    />
  )
}

const createTexts = {
  title: 'kivo_dashboard_0_1_0_create_folder_title',
  success: 'kivo_dashboard_0_1_0_create_folder_success',
  failure: 'kivo_dashboard_0_1_0_create_folder_failed',
} as const

const renameTexts = {
  title: 'kivo_dashboard_0_1_0_rename_folder_title',
  success: 'kivo_dashboard_0_1_0_rename_folder_success',
  failure: 'kivo_dashboard_0_1_0_rename_folder_failed',
} as const
