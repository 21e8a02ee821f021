import type { SummaryElement, TranscriptSegment } from 'kivo-shared/api/note.ts'
import { SpeakerType } from 'kivo-shared/note-enums.ts'
import { SummaryRCode } from 'kivo-shared/result-codes.ts'
import { type Library, nextId, type Note } from './library-state.ts'
import type { Content } from './sample/content/content.ts'

/** Puts the words into a note: its transcript, spread over its length. */
export function transcribe(library: Library, note: Note, { transcript, language }: Content) {
  const lines = transcript.trim().split('\n')
  const letters = transcript.trim().length
  let spoken = 0
  note.language = language
  note.segments = lines.map((line, sequence): TranscriptSegment => {
    const [, speakerName = '', words = line] = /^([^:：]{2,24}): (.+)$/.exec(line) ?? []
    const start = spoken / letters
    spoken += line.length + 1
    const contentId = Number(nextId(library))
    return {
      sequence,
      sectionText: words,
      timestampMs: note.seconds ? Math.round(start * note.seconds) * 1000 : null,
      durationMs: Math.round((line.length / letters) * note.seconds) * 1000,
      words: [],
      contentId,
      compatibleContentId: String(contentId),
      speakerName,
      speakerPortrait: '',
      speakerType: speakerName ? SpeakerType.AI : SpeakerType.Unknown,
    }
  })
}

/** Writes a note's summary, with the questions and cards that go with it. */
export function summarise(note: Note, { summary, questions, flashcards }: Content) {
  note.summaryCode = SummaryRCode.Success
  note.summary = { ...note.summary, summaryElements: elementsOf(summary) }
  note.questions = questions
  note.flashcards = flashcards.length
    ? flashcards.map(([question, answer]) => ({ question, answer }))
    : null
}

function elementsOf({ title, overview, keywords, takeaways, body }: Content['summary']) {
  const keypoint = takeaways.map(([point, content]) => ({ title: point, content }))
  return [
    { type: '1', data: { title, content: overview, keywords } },
    { type: '2', data: { keypoint } },
    { type: '0', data: { content: body } },
  ] satisfies SummaryElement[]
}
