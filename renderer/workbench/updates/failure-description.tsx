import { TextButton } from 'kivo-components/text-button.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { openWebDownload } from '../download-apps/open-web-download.ts'
import { openMenuDialog } from '../sidebar/menu-dialogs.tsx'

/** Other ways to a new version, for when Kivo can't install it by itself. */
export function FailureDescription() {
  const { t } = useIntl()
  return t(
    'kivo_dashboard_0_1_0_update_failed_desc',
    <TextButton type="button" onClick={() => openMenuDialog('feedback')}>
      {t('kivo_dashboard_0_1_0_update_contact_us')}
    </TextButton>,
    <TextButton type="button" onClick={openWebDownload}>
      {t('kivo_dashboard_0_1_0_update_download_on_web')}
    </TextButton>,
  )
}
