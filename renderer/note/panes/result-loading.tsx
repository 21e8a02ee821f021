import { DotLoadingWithText } from 'kivo-components/dot-loading.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'

export function ResultLoading() {
  const { t } = useIntl()
  return (
    <output className="flex justify-center py-16">
      <DotLoadingWithText>{t('kivo_dashboard_0_1_0_transcribing')}</DotLoadingWithText>
    </output>
  )
}
