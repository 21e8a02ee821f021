import type { NoteSummary } from 'kivo-shared/api/note.ts'
import { SummaryRCode } from 'kivo-shared/result-codes.ts'
import type { NoteState } from './store.ts'

// What follows from a note's state: `useNote(isNoteReady)`.

/** The transcript can be shown: nothing that would change it is under way. */
export const isNoteReady = (state: NoteState) =>
  state.isInitializedNote &&
  !state.isTranslating &&
  !state.isFetchingNote &&
  !state.isGeneratingNote &&
  !state.isLoopingNote

/** The same for summary, coach and flashcards. */
export const isProcessedTextReady = (state: NoteState) =>
  state.isInitializedProcessedText &&
  !state.isTranslating &&
  !state.isGeneratingProcessedText &&
  !state.isFetchingProcessedText &&
  !state.isLoopingProcessedText

export const hasSummary = ({ summaryRCode, summary }: NoteState) =>
  summaryRCode === SummaryRCode.Success && hasContent(summary)

export const hasTranscription = ({ note }: NoteState) =>
  Boolean(note?.splitSectionContentResults?.length)

/** Elements, even an empty list of them, decide alone; older summaries are one text. */
export function hasContent(summary: NoteSummary | null): boolean {
  if (summary?.summaryElements) return summary.summaryElements.length > 0
  return Boolean(summary?.summaryText)
}
