import { useNote, useOpenNoteId } from '../../note/use-note.ts'
import { isChatAtRest } from './actions.ts'
import { useCoachTalks } from './store.ts'

const NONE: readonly never[] = []

/** The open note's chat, with the answer that is coming. */
export function useChat() {
  const noteId = useOpenNoteId()
  const turn = useCoachTalks((state) => state.turns[noteId])
  const coachChat = useNote((state) => state.coachChat)
  const predictionProblems = useNote((state) => state.predictionProblems)
  return {
    chat: turn?.chat ?? coachChat ?? NONE,
    questions: turn?.questions ?? predictionProblems ?? NONE,
    isAnswering: turn !== undefined,
  }
}

export function useCanAsk(): boolean {
  const noteId = useOpenNoteId()
  const isAnswering = useCoachTalks((state) => noteId in state.turns)
  return useNote(isChatAtRest) && !isAnswering
}
