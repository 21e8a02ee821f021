import type { NoteSummary, TranscriptSegment } from 'kivo-shared/api/note.ts'

// What "Copy" takes along.

/** A newer summary has its text in blocks; only its bodies are running text. */
export function summaryTextOf(
  summary: Pick<NoteSummary, 'summaryText' | 'summaryElements'> | null,
) {
  if (summary?.summaryText) return summary.summaryText
  return (summary?.summaryElements ?? [])
    .flatMap((element) => (element?.type === '0' ? (element.data?.content ?? []) : []))
    .join('\n\n')
}

const transcripts = new WeakMap<object, string>()

/** Joined once for each transcript, since every change of the note asks for it. */
export function transcriptTextOf(
  segments: readonly TranscriptSegment[] | null | undefined,
): string {
  if (!segments) return ''
  let text = transcripts.get(segments)
  if (text === undefined) {
    text = segments
      .map(({ sectionText }) => sectionText)
      .filter(Boolean)
      .join('\n')
    transcripts.set(segments, text)
  }
  return text
}
