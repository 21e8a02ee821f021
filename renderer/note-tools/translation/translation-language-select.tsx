import { LanguageSelect } from 'kivo-components/language-select.tsx'
import type { ComponentProps } from 'react'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { useConfigStore } from '../../stores/config-store.ts'

type TranslationLanguageSelectProps = Omit<
  ComponentProps<typeof LanguageSelect>,
  'languages' | 'recentKey' | 'restGroupHeading'
>

/** Chooses the language to translate into. */
export function TranslationLanguageSelect(props: TranslationLanguageSelectProps) {
  const { t } = useIntl()
  const languages = useConfigStore((state) => state.translateLanguageList)
  return (
    <LanguageSelect
      languages={languages}
      recentKey="translationLanguages"
      restGroupHeading={t('kivo_dashboard_0_1_0_other_languages')}
      {...props}
    />
  )
}
