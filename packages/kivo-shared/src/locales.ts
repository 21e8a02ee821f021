/** The interface languages, in the order in which they are offered. */
export const localeLabels = {
  en: 'English',
  zh: '中文',
  'zh-TW': '繁體中文',
  ja: '日本語',
  ko: '한국어',
  de: 'Deutsch',
  fr: 'Français',
  it: 'Italiano',
  es: 'Español',
  pt: 'Português',
  fil: 'Filipino',
} as const

export type Locale = keyof typeof localeLabels

export const locales = Object.keys(localeLabels) as readonly Locale[]
export const defaultLocale: Locale = 'en'

/** The web build's cookie that holds the interface language. */
export const LOCALE_COOKIE = 'NEXT_LOCALE'

export function isLocale(value: unknown): value is Locale {
  return locales.some((id) => id === value)
}

export const LOWER_TO_LOCALE: ReadonlyMap<string, Locale> = new Map(
  locales.map((id) => [id.toLowerCase(), id]),
)
