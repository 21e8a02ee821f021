import { LanguageSelect } from 'kivo-components/language-select.tsx'
import { localeLabels, locales } from 'kivo-shared/locales.ts'
import type { ComponentProps } from 'react'

const languages = locales.map((locale) => ({ lc: locale, l: localeLabels[locale] }))

/** Chooses one of the languages that Kivo speaks, each under its own name. */
export function SystemLanguageSelect(
  props: Omit<ComponentProps<typeof LanguageSelect>, 'languages'>,
) {
  return <LanguageSelect languages={languages} {...props} />
}
