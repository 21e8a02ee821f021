import {
  Breadcrumb,
  BreadcrumbItem,
  BreadcrumbLink,
  BreadcrumbList,
  BreadcrumbPage,
  BreadcrumbSeparator,
} from 'kivo-components/breadcrumb.tsx'
import { CutText } from 'kivo-components/cut-text.tsx'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { openAllFolders } from './actions.ts'
import { ROOT_FOLDER_ID } from './store.ts'
import { useShownFolder } from './use-shown-folder.ts'

/** Names the open folder and leads back to the list of all folders. Hidden while that list shows. */
export function FolderTopbar() {
  const { t } = useIntl()
  const { currentFolderId, isInUncategorized, breadcrumbs } = useShownFolder()
  const isInRoot = currentFolderId === ROOT_FOLDER_ID
  if (currentFolderId === null || (isInRoot && !isInUncategorized)) return null

  const uncategorized = { folderId: '', name: t('kivo_dashboard_0_1_0_folder_name_uncategorized') }
  const trail = isInRoot ? [uncategorized] : breadcrumbs
  return (
    <Breadcrumb className="pt-4">
      <BreadcrumbList className="flex-nowrap">
        <BreadcrumbItem className="shrink-0">
          <BreadcrumbLink asChild>
            <button type="button" className="flex items-center gap-1.5" onClick={openAllFolders}>
              <Tiq size={16}>{Iconfonts.Folder3Line}</Tiq>
              {t('kivo_dashboard_0_1_0_all_folders')}
            </button>
          </BreadcrumbLink>
        </BreadcrumbItem>
        {trail.map(({ folderId, name }) => [
          <BreadcrumbSeparator key={`before ${folderId}`} />,
          <BreadcrumbItem key={folderId}>
            {folderId && <Tiq size={16}>{Iconfonts.Folder3Line}</Tiq>}
            <BreadcrumbPage className="min-w-0">
              <CutText>{name}</CutText>
            </BreadcrumbPage>
          </BreadcrumbItem>,
        ])}
      </BreadcrumbList>
    </Breadcrumb>
  )
}
