import { afterEach, expect, test } from 'vitest'
import {
  ASR_LOCALE_LANGUAGE_MAPPING,
  getRecentLanguages,
  pushRecentLanguage,
  resolveDefaultLanguage,
} from './recent-languages.ts'

afterEach(() => localStorage.clear())

test('keeps the last three choices of each purpose, the newest first', () => {
  localStorage.setItem('userPreferences', JSON.stringify({ uid: '7' }))
  for (const code of ['es', 'de', 'fr', 'de', 'it']) pushRecentLanguage('asrLanguages', code)

  expect(getRecentLanguages('asrLanguages')).toEqual(['it', 'de', 'fr'])
  expect(getRecentLanguages('meetingLanguages')).toEqual([])
  expect(JSON.parse(localStorage.getItem('userPreferences')!)).toMatchObject({ uid: '7' })
})

test.each([
  { locale: 'de', recent: 'fr', offered: ['de', 'fr'], language: 'fr' },
  { locale: 'de', recent: 'xx', offered: ['en', 'de'], language: 'de' },
  { locale: 'zh-TW', offered: ['zh', 'zh-Hant'], language: 'zh-Hant' },
  { locale: 'zh-TW', offered: ['en', 'zh'], language: 'zh' },
  { locale: 'fil', offered: ['en', 'tl'], language: 'tl' },
  { locale: 'ko', offered: ['de', 'en'], language: 'en' },
  { locale: 'ko', offered: ['de'], language: undefined },
])('begins with $language for "$locale", last choice $recent, of $offered', (row) => {
  document.documentElement.lang = row.locale
  if (row.recent) pushRecentLanguage('asrLanguages', row.recent)
  const languages = row.offered.map((lc) => ({ lc, l: lc }))

  const language = resolveDefaultLanguage(languages, 'asrLanguages', ASR_LOCALE_LANGUAGE_MAPPING)
  expect(language).toBe(row.language)
})
