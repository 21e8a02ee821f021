import { fileExt, fileSource } from 'kivo-shared/analytics/adapter.ts'
import { AC2025080501 } from 'kivo-shared/analytics/note-tools-events.ts'
import { useEffect, useRef } from 'react'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { assetUrl } from '../../lib/env.ts'
import { hasTranscription } from '../../note/readiness.ts'
import { useNote } from '../../note/use-note.ts'
import { ToolButton, type ToolProps } from '../toolbar/tool-button.tsx'
import { useAICoachStore } from './store.ts'

/** Beside the note there is room for the coach. */
const ROOMY_PX = 1024

/** Shows and hides the coach, who comes by itself once for each opened note. */
export function CoachTool({ note, isCompleted }: ToolProps) {
  const { t } = useIntl()
  const button = useRef<HTMLButtonElement>(null)
  const isShown = useAICoachStore((state) => state.isShowAICoach)
  const isEnabled = useNote(hasTranscription) && isCompleted

  useEffect(() => {
    const { hasShowAICoach, setHasShowAICoach, showAICoach } = useAICoachStore.getState()
    if (!isEnabled || hasShowAICoach || window.innerWidth < ROOMY_PX) return
    setHasShowAICoach(true)
    showAICoach(true)
  }, [isEnabled, isShown])

  useEffect(() => {
    if (!isShown) return undefined
    const tool = button.current
    return () => {
      // The focus was in the panel that has just gone.
      if (document.activeElement === document.body) tool?.focus({ preventScroll: true })
    }
  }, [isShown])

  return (
    <ToolButton
      ref={button}
      iconUrl={assetUrl('images/toolbar-ai-coach.svg')}
      active={isShown}
      aria-pressed={isShown}
      disabled={!isEnabled}
      onClick={() => {
        AC2025080501(note.noteId, fileSource(note.noteSourceType), fileExt(note.taskType))
        useAICoachStore.getState().showAICoach(!isShown)
      }}
    >
      {t('kivo_dashboard_0_1_0_ai_coach')}
    </ToolButton>
  )
}
