import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { useOpenNoteId } from '../../note/use-note.ts'
import { handleClickRecommendationQuestion } from './actions.ts'
import { useCanAsk } from './use-chat.ts'

interface RecommendationQuestionsProps {
  questions: readonly string[]
  onAsk: () => void
}

/** Questions that the coach proposes. */
export function RecommendationQuestions({ questions, onAsk }: RecommendationQuestionsProps) {
  const { t } = useIntl()
  const noteId = useOpenNoteId()
  const canAsk = useCanAsk()

  return (
    <div className="flex flex-col gap-2">
      <h3 className="flex items-center gap-1.5 type-caption-14 text-ink-muted select-none">
        <Tiq size={16} className="text-brand">
          {Iconfonts.Pro}
        </Tiq>
        {t('kivo_dashboard_0_1_0_ai_coach_you_can_ask')}
      </h3>
      {questions.map((question, index) => (
        <button
          key={index}
          type="button"
          dir="auto"
          disabled={!canAsk}
          className="rounded-xl border px-3.5 py-2.5 text-start type-body-14 wrap-anywhere enabled:pressable-card"
          onClick={() => {
            handleClickRecommendationQuestion(noteId, question)
            onAsk()
          }}
        >
          {question}
        </button>
      ))}
    </div>
  )
}
