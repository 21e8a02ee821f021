import { useIntl } from '../../i18n/i18n-provider.tsx'

/** The home: create actions and the library. */
export function DashboardContent() {
  const { t } = useIntl()
  return <h1 className="type-title-28-700 p-8">{t('kivo_common_dashboard')}</h1>
}
