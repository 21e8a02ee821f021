import { AC2025102701 } from 'kivo-shared/analytics/note-tools-events.ts'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { assetUrl } from '../../lib/env.ts'
import { hasTranscription } from '../../note/readiness.ts'
import { useNote } from '../../note/use-note.ts'
import { ToolButton, type ToolProps } from '../toolbar/tool-button.tsx'
import { openFlashcards } from './actions.ts'

export const FLASHCARDS_TOOL_ID = 'flashcards-tool'

export function FlashcardsTool({ note, isReady }: ToolProps) {
  const { t } = useIntl()
  const isTranscribed = useNote(hasTranscription)
  return (
    <ToolButton
      id={FLASHCARDS_TOOL_ID}
      iconUrl={assetUrl('images/toolbar-flashcards.svg')}
      disabled={!isReady || !isTranscribed}
      onClick={() => {
        AC2025102701(note.noteId)
        void openFlashcards(note.noteId)
      }}
    >
      {t('kivo_dashboard_0_1_0_flashcards')}
    </ToolButton>
  )
}
