import { setTimeout as wait } from 'node:timers/promises'
import type { CleanChatRequest } from 'kivo-shared/api/coach.ts'
import type { Calls } from './calls.ts'
import { filledText, oneOf } from './fields.ts'
import { noteOf } from './library.ts'
import type { Note } from './library-state.ts'

interface Question {
  noteId: string
  userContent: string
  chatId: ''
}

const PIECE_MS = 30
const PLAN_NEEDED = 420

/** The coach's answers about a note, streamed piece by piece. */
export function addCoachCalls(calls: Calls) {
  calls.post<Question>(
    '/api/chat/stream/chat',
    { noteId: filledText, userContent: filledText, chatId: oneOf('') },
    (call) => {
      const note = noteOf(call, call.fields.noteId)
      if (!call.account.subscription.status) {
        return stream([{ objectType: 'sse_connect_failed', delta: { code: PLAN_NEEDED } }])
      }
      const { userContent } = call.fields
      const answer = answerTo(userContent, note)
      const { length } = note.chat
      note.chat.push(
        { sequence: length + 1, sessionText: userContent, sessionType: 0 },
        { sequence: length + 2, sessionText: answer, sessionType: 1 },
      )
      const pieces = answer.match(/\S+\s*|\s+/g) ?? []
      return stream([
        ...pieces.map((content) => ({ objectType: 'sse_content', delta: { content } })),
        { objectType: 'sse_questions', delta: { questions: note.questions } },
      ])
    },
    { sign: ({ noteId, userContent }) => [noteId, userContent] },
  )

  calls.post<CleanChatRequest>(
    '/api/chat/clean/chat',
    { noteId: filledText, userId: filledText, chatId: oneOf('') },
    (call) => {
      noteOf(call, call.fields.noteId).chat = []
    },
    { sign: ({ noteId }) => [noteId] },
  )
}

/** The passage that has most words in common with the question, and the note's main points. */
function answerTo(question: string, { name, segments, content }: Note): string {
  const words = new Set(question.toLowerCase().match(/[\p{L}\p{N}]{4,}/gu))
  const score = (text: string) =>
    [...words].filter((word) => text.toLowerCase().includes(word)).length
  const [best] = segments.toSorted(
    (one, other) => score(other.sectionText) - score(one.sectionText),
  )
  const points = content?.summary.takeaways.map(([title, text]) => `- **${title}**: ${text}`) ?? []
  return [`In “${name}” I found this:`, `> ${best?.sectionText ?? '…'}`, points.join('\n')].join(
    '\n\n',
  )
}

function stream(events: readonly object[]): Response {
  const encoder = new TextEncoder()
  const waiting = events.values()
  const body = new ReadableStream<Uint8Array>({
    async pull(controller) {
      await wait(PIECE_MS)
      const next = waiting.next()
      if (next.done) controller.close()
      else controller.enqueue(encoder.encode(`data: ${JSON.stringify(next.value)}\n\n`))
    },
  })
  return new Response(body, { headers: { 'Content-Type': 'text/event-stream' } })
}
