import type { NoteIdRequest } from 'kivo-shared/api/library.ts'
import type { Flashcard, SummaryElement } from 'kivo-shared/api/note.ts'
import type {
  GenerateSummaryRequest,
  SaveSummaryRequest,
  SaveSummaryV2Request,
  SaveTranscriptionReply,
  SaveTranscriptionRequest,
  TranslateRequest,
} from 'kivo-shared/api/note-tools.ts'
import { TaskType } from 'kivo-shared/note-enums.ts'
import type { Calls } from './calls.ts'
import { segmentsOf } from './contents.ts'
import { filledText, type Field, listOf, oneOf, optional, record, text } from './fields.ts'
import { noteOf } from './library.ts'
import type { Note } from './library-state.ts'
import { requirePlan } from './billing.ts'
import type { Processing } from './processing.ts'
import { contentIn } from './sample/content/contents.ts'
import { translationLanguages } from './sample/languages.ts'

const summaryTypes = [
  'smart',
  'neat',
  'meeting_general',
  'meeting_brainstorm',
  'meeting_decision',
  'meeting_problem',
  'meeting_retro',
  'meeting_planning',
  'meeting_checkin',
]

const summaryElement: Field<SummaryElement> = {
  form: 'a summary element',
  accepts: (value): value is SummaryElement =>
    typeof value === 'object' && value !== null && 'type' in value && 'data' in value,
}

/** What a user does to a finished note: edit, summarise anew, translate, make cards. */
export function addNoteToolCalls(calls: Calls, processing: Processing) {
  calls.post<GenerateSummaryRequest>(
    '/api/summary/v2/simplified-regenerate',
    { noteId: filledText, summaryType: oneOf(...summaryTypes), summarySize: oneOf(0) },
    (call) => {
      const { noteId, summaryType } = call.fields
      const note = noteOf(call, noteId)
      processing.summarise(call.account, note, contentOf(note), summaryType)
    },
    { sign: ({ noteId }) => [noteId] },
  )

  calls.post<SaveSummaryV2Request>(
    '/api/summary/result/edit',
    { noteId: filledText, summaryId: filledText, summaryElements: listOf(summaryElement) },
    (call) => {
      const { summary } = noteOf(call, call.fields.noteId)
      summary.summaryElements = call.fields.summaryElements
    },
  )

  calls.post<SaveSummaryRequest>(
    '/api/summary/save/text',
    { noteId: filledText, summaryId: filledText, operateType: oneOf(0), saveContent: text },
    (call) => {
      const { summary } = noteOf(call, call.fields.noteId)
      summary.summaryElements = null
      summary.summaryText = call.fields.saveContent
    },
  )

  calls.post<SaveTranscriptionRequest>(
    '/api/note/save/text',
    {
      noteId: filledText,
      operateType: oneOf(1),
      saveContentList: optional(listOf(record({ contentId: filledText, content: text }))),
      saveContent: optional(record({ content: text })),
    },
    (call): SaveTranscriptionReply => {
      const { noteId, saveContentList = [], saveContent } = call.fields
      const note = noteOf(call, noteId)
      if (saveContent) {
        note.segments = segmentsOf(call.account.library, saveContent.content.split('\n\n'), 0)
      }
      for (const { contentId, content } of saveContentList) {
        const segment = note.segments.find((one) => one.compatibleContentId === contentId)
        if (segment) segment.sectionText = content
      }
      return { splitSectionContentResults: note.segments }
    },
  )

  calls.post<NoteIdRequest>(
    '/api/summary/generate/flashcard',
    { noteId: filledText },
    (call): Flashcard[] => {
      requirePlan(call.account)
      const note = noteOf(call, call.fields.noteId)
      note.flashcards = contentOf(note).flashcards.map(([question, answer]) => ({
        question,
        answer,
      }))
      return note.flashcards
    },
  )

  calls.post<TranslateRequest>(
    '/api/translate/translate',
    {
      noteId: filledText,
      taskType: oneOf(...Object.values(TaskType)),
      language: oneOf(...translationLanguages.map(({ lc }) => lc)),
      sceneType: oneOf('TITLE', 'ASR', 'SUMMARY', 'FLASHCARD'),
    },
    (call) => {
      requirePlan(call.account)
      const { noteId, language, sceneType } = call.fields
      translate(noteOf(call, noteId), language, sceneType)
    },
    { sign: ({ language, noteId, sceneType }) => [language, noteId, sceneType] },
  )
}

function contentOf(note: Note) {
  return note.content ?? contentIn(note.language, note.taskType)
}

/** This service knows no languages: it only marks what was translated, and into which. */
function translate(note: Note, language: string, scene: TranslateRequest['sceneType']) {
  const { native = language } = translationLanguages.find(({ lc }) => lc === language) ?? {}
  const mark = (words: string) => `${words.replace(/ \([^()]+\)$/, '')} (${native})`
  switch (scene) {
    case 'TITLE':
      note.name = mark(note.name)
      break
    case 'ASR':
      for (const segment of note.segments) segment.sectionText = mark(segment.sectionText)
      break
    case 'SUMMARY':
      note.summary.summaryElements = note.summary.summaryElements?.map((element) =>
        element.type === '0'
          ? { ...element, data: { content: mark(element.data.content) } }
          : element,
      )
      break
    case 'FLASHCARD':
      for (const card of note.flashcards ?? []) card.answer = mark(card.answer)
  }
}
