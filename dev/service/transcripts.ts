import type { SummaryElement, TranscriptSegment } from 'kivo-shared/api/note.ts'
import { SpeakerType } from 'kivo-shared/note-enums.ts'
import { SummaryRCode } from 'kivo-shared/result-codes.ts'
import { type Library, nextId, type Note } from './library-state.ts'
import type { Content } from './sample/content/content.ts'

/** Puts the words into a note. */
export function transcribe(library: Library, note: Note, content: Content) {
  note.content = content
  note.segments = segmentsOf(library, content.transcript.trim().split('\n'), note.seconds)
}

/** The lines of a transcript, spread over the length of a recording if there is one. */
export function segmentsOf(library: Library, lines: readonly string[], seconds: number) {
  const letters = lines.join('').length
  let spoken = 0
  return lines.map((line, sequence): TranscriptSegment => {
    const [, speakerName = '', words = line] = /^([^:：]{2,24}): (.+)$/.exec(line) ?? []
    const start = spoken / letters
    spoken += line.length
    const contentId = Number(nextId(library))
    return {
      sequence,
      sectionText: words,
      timestampMs: seconds ? Math.round(start * seconds) * 1000 : null,
      durationMs: Math.round((line.length / letters) * seconds) * 1000,
      words: [],
      contentId,
      compatibleContentId: String(contentId),
      speakerName,
      speakerPortrait: '',
      speakerType: speakerName ? SpeakerType.AI : SpeakerType.Unknown,
    }
  })
}

/** Writes a note's summary of the given type, with the questions that go with it. */
export function summarise(note: Note, { summary, questions }: Content, summaryType = 'smart') {
  note.summaryCode = SummaryRCode.Success
  note.summary = { ...note.summary, summaryType, summaryElements: elementsOf(summary, summaryType) }
  note.questions = questions
}

function elementsOf(summary: Content['summary'], summaryType: string): SummaryElement[] {
  const { title, overview, keywords, takeaways, body } = summary
  const keypoint = takeaways.map(([point, content]) => ({ title: point, content }))
  const elements: SummaryElement[] = [
    { type: '1', data: { title, content: overview, keywords } },
    { type: '2', data: { keypoint } },
    { type: '0', data: { content: body } },
  ]
  return summaryType === 'neat' ? elements.filter(({ type }) => type !== '2') : elements
}
