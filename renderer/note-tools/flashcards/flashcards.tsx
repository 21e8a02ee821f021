import { ExceptionTips } from 'kivo-components/exception-tips.tsx'
import { IconButton } from 'kivo-components/icon-button.tsx'
import { Button } from 'kivo-design/button.tsx'
import { cn } from 'kivo-design/cn.ts'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import {
  AC2025102702,
  AC2025102703,
  AC2025102704,
  AC2025102705,
  AVS2025102701,
} from 'kivo-shared/analytics/note-tools-events.ts'
import { useEffect, useRef, useState } from 'react'
import { lateDialog } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { useNote, useOpenNoteId } from '../../note/use-note.ts'
import { useModalsStore } from '../../stores/modals-store.ts'
import { closeFlashcards, moveBy, turnOver, writeFlashcards } from './actions.ts'
import { Exchange } from './exchange.tsx'
import { FLASHCARDS_TOOL_ID } from './flashcards-tool.tsx'

const MoreFunction = lateDialog(() => import('./more-function.tsx'), 'MoreFunction')

/** Questions to learn from, one at a time, in place of the note's player and tabs. */
export function Flashcards() {
  const { t } = useIntl()
  const noteId = useOpenNoteId()
  const isFetching = useNote((state) => state.isFetchingFlashcards)
  const hasCards = useNote((state) => Boolean(state.flashCards?.length))
  const [isMoreOpen, setIsMoreOpen] = useState(false)

  useEffect(() => {
    AVS2025102701(noteId)
    return () => closeFlashcards(noteId)
  }, [noteId])

  useEffect(() => {
    if (!isFetching) return undefined
    const { updateFullScreenLoading } = useModalsStore.getState()
    updateFullScreenLoading(true)
    return () => updateFullScreenLoading(false)
  }, [isFetching])

  return (
    <section aria-label={t('kivo_dashboard_0_1_0_flashcards')} className="flex flex-col gap-4">
      <div className="flex items-center justify-between border-t pt-4">
        <Button
          variant="secondary"
          icon={Iconfonts.ArrowLeft}
          onClick={() => {
            AC2025102705()
            closeFlashcards(noteId)
            requestAnimationFrame(() => document.getElementById(FLASHCARDS_TOOL_ID)?.focus())
          }}
        >
          {t('kivo_fe_repo_back')}
        </Button>
        <Button
          variant="secondary"
          onClick={() => {
            AC2025102704()
            setIsMoreOpen(true)
          }}
        >
          {t('kivo_common_more')}
        </Button>
      </div>
      {hasCards && <CardPanel />}
      {!hasCards && !isFetching && (
        <ExceptionTips
          className="py-10"
          description={t('kivo_dashboard_0_1_0_generation_failed')}
          buttonProps={{
            children: t('kivo_common_retry'),
            autoFocus: true,
            onClick: () => void writeFlashcards(noteId),
          }}
        />
      )}
      <MoreFunction open={isMoreOpen} onOpenChange={setIsMoreOpen} />
    </section>
  )
}

function CardPanel() {
  const { t } = useIntl()
  const noteId = useOpenNoteId()
  const index = useNote((state) => state.currentIndex)
  const total = useNote((state) => state.flashCards?.length)
  const card = useNote((state) => state.flashCards?.[state.currentIndex])
  const isAnswer = useNote((state) => state.showAnswer)
  const side = isAnswer ? 'answer' : 'question'
  const button = useRef<HTMLButtonElement>(null)
  // The tool that opened the cards is gone, and with it the focus.
  useEffect(() => {
    if (document.activeElement === document.body) button.current?.focus({ preventScroll: true })
  }, [])
  const hint = t(
    isAnswer ? 'kivo_dashboard_0_1_0_back_to_the_question' : 'kivo_dashboard_0_1_0_show_the_result',
  )

  return (
    <div className="relative flex min-h-80 items-stretch rounded-2xl border bg-linear-to-b from-brand-tint to-surface px-3">
      <p className="absolute start-5 top-4 flex items-center gap-2 type-caption-14 text-ink-muted select-none">
        <Exchange
          id={side}
          milliseconds={150}
          leaving="translate-x-2.5"
          entering="starting:-translate-x-2.5"
        >
          {t(isAnswer ? 'kivo_dashboard_0_1_0_answer' : 'kivo_dashboard_0_1_0_question')}
        </Exchange>
        <span className="tabular-nums">
          {index + 1} / {total}
        </span>
      </p>

      <Arrow direction={-1} isAlone={total === 1} />
      <button
        ref={button}
        type="button"
        aria-label={[card?.[side], hint].join('. ')}
        className="mx-auto min-w-0 flex-1 rounded-xl px-3 pt-12 pb-5"
        onClick={() => {
          if (isAnswer) AC2025102703()
          else AC2025102702()
          turnOver(noteId)
        }}
        onKeyDown={(event) => {
          const step = { ArrowLeft: -1 as const, ArrowRight: 1 as const }[event.key]
          if (step) moveBy(noteId, step)
        }}
      >
        <Exchange
          id={`${index} ${side}`}
          milliseconds={200}
          leaving="-translate-y-2.5"
          entering="starting:translate-y-2.5"
          className="flex h-full flex-col items-center justify-center gap-4"
        >
          <span aria-hidden className="text-[40px] leading-none text-brand">
            {isAnswer ? '🥳' : <Tiq size={40}>{Iconfonts.Star}</Tiq>}
          </span>
          <span dir="auto" className="type-title-18 text-balance wrap-anywhere">
            {card?.[side] ?? ''}
          </span>
          <span className="type-caption-14 text-ink-muted">{hint} </span>
        </Exchange>
      </button>
      <Arrow direction={1} isAlone={total === 1} />
    </div>
  )
}

interface ArrowProps {
  direction: 1 | -1
  /** There is no other card. */
  isAlone: boolean
}

function Arrow({ direction, isAlone }: ArrowProps) {
  const { t } = useIntl()
  const noteId = useOpenNoteId()
  const isBack = direction === -1
  return (
    <IconButton
      glyph={isBack ? Iconfonts.ArrowLeft : Iconfonts.ArrowRight}
      aria-label={t(isBack ? 'kivo_fe_repo_previous' : 'kivo_dashboard_0_1_0_next')}
      className={cn(
        'size-10.5 self-center rounded-full border bg-surface',
        isAlone && 'cursor-not-allowed',
      )}
      onClick={() => moveBy(noteId, direction)}
    />
  )
}
