import type { LanguageOption } from 'kivo-shared/api/config.ts'
import { lsUserPreferences } from 'kivo-shared/storage.ts'

/** One list for each purpose, newest first. */
export type RecentLanguagesKey = 'asrLanguages' | 'meetingLanguages' | 'translationLanguages'

type LocaleLanguageMapping = Readonly<Partial<Record<string, string>>>

export const RECENT_LANGUAGES_LIMIT = 3

// The service has its own codes for some of the interface's languages.
export const ASR_LOCALE_LANGUAGE_MAPPING: LocaleLanguageMapping = {
  zh: 'zh',
  'zh-TW': 'zh-Hant',
  fil: 'tl',
}
export const TRANSLATION_LOCALE_LANGUAGE_MAPPING: LocaleLanguageMapping = {
  zh: 'zh-Hans',
  'zh-TW': 'zh-Hant',
  fil: 'tl',
}

export function getRecentLanguages(key: RecentLanguagesKey) {
  return lsUserPreferences.get()?.[key] ?? []
}

export function pushRecentLanguage(key: RecentLanguagesKey, code: string) {
  const older = getRecentLanguages(key).filter((recent) => recent !== code)
  const codes = [code, ...older].slice(0, RECENT_LANGUAGES_LIMIT)
  lsUserPreferences.set({ ...lsUserPreferences.get(), [key]: codes })
}

/** The language to begin with: the user's last choice, else the interface's, else English. */
export function resolveDefaultLanguage(
  languages: readonly LanguageOption[],
  recentKey: RecentLanguagesKey,
  mapping: LocaleLanguageMapping,
) {
  const locale = document.documentElement.lang
  const wanted = [
    getRecentLanguages(recentKey)[0],
    mapping[locale] ?? locale,
    locale.split('-')[0],
    'en',
  ]
  return wanted.find((code) => code && languages.some(({ lc }) => lc === code))
}
