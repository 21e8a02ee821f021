import { LanguageSelect } from 'kivo-components/language-select.tsx'
import type { ComponentProps } from 'react'
import { useConfigStore } from '../stores/config-store.ts'

type AsrLanguageSelectProps = Omit<
  ComponentProps<typeof LanguageSelect>,
  'languages' | 'recentKey' | 'streamGrouping'
>

/** Chooses the spoken language of a recording, a file or a video. */
export function AsrLanguageSelect(props: AsrLanguageSelectProps) {
  const languages = useConfigStore((state) => state.asrLanguageList)
  return <LanguageSelect languages={languages} recentKey="asrLanguages" streamGrouping {...props} />
}
