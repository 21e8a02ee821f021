import type { LanguageOption } from 'kivo-shared/api/config.ts'

// Live transcription knows fewer languages than the transcription of a finished recording.
const live = 'en zh ja ko de fr es it pt nl sv da no fi pl tr ru uk ar hi id vi th'.split(' ')
const recorded =
  'zh-Hant tl cs sk hu ro bg el he fa ur bn ta te mr gu kn ml pa ne si my km lo ms jv sw zu af sq hy az eu be bs ca hr et gl ka is kk lv lt mk mn sl sr cy'.split(
    ' ',
  )

export const recordingLanguages: readonly LanguageOption[] = [
  ...live.map((code) => ({ ...language(code), stream: true })),
  ...recorded.map(language),
]

export const meetingLanguages = recordingLanguages.filter(({ stream }) => stream).map(plain)
export const translationLanguages = recordingLanguages.map(({ lc }) =>
  plain(language(lc === 'zh' ? 'zh-Hans' : lc)),
)

function plain({ lc, l, native }: LanguageOption): LanguageOption {
  return { lc, l, native }
}

function language(code: string): LanguageOption {
  return { lc: code, l: nameIn('en', code), native: nameIn(code, code) }
}

function nameIn(locale: string, code: string): string {
  return new Intl.DisplayNames([locale], { type: 'language' }).of(code) ?? code
}
