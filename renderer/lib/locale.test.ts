import { afterEach, expect, test, vi } from 'vitest'
import { getBridge } from './bridge/get-bridge.ts'
import { bootstrapLocale, getClientLocale, matchLocaleTag } from './locale.ts'

afterEach(() => {
  vi.restoreAllMocks()
})

test.each([
  ['ZH-tw', 'zh-TW'],
  ['zh-Hant-TW', 'zh'],
  ['fil-PH', 'fil'],
  ['nb-NO', undefined],
  ['zh_TW', undefined],
  ['', undefined],
])('matches the language tag "%s" to %s', (tag, locale) => {
  expect(matchLocaleTag(tag)).toBe(locale)
})

test.each([
  [null, ['nb-NO', 'de-DE', 'en-US'], 'de'],
  ['ja' as const, ['de-DE'], 'ja'],
  [null, [], 'en'],
])('starts in the chosen language %s or in one of %j', (saved, languages, locale) => {
  vi.spyOn(getBridge().localePreference, 'get').mockReturnValue(saved)
  vi.spyOn(navigator, 'languages', 'get').mockReturnValue(languages)

  expect(bootstrapLocale()).toBe(locale)
  expect(getClientLocale()).toBe(locale)
})
