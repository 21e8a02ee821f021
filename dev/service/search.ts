import type { SearchHit, SearchReply, SearchRequest } from 'kivo-shared/api/search.ts'
import { NoteSource, NoteTypeEnum, SearchResultType, TaskType } from 'kivo-shared/note-enums.ts'
import { UnifiedSearchRCode } from 'kivo-shared/result-codes.ts'
import type { Calls } from './calls.ts'
import { matching } from './fields.ts'
import type { Note } from './library-state.ts'
import { Refusal } from './refusal.ts'
import { transcriptOf } from './transcripts.ts'

const KEYWORD_MAX_LENGTH = 100
const SNIPPET_LENGTH = 160
const MOST_HITS = 300

export function addSearchCall(calls: Calls) {
  calls.post<SearchRequest>(
    '/api/search/query',
    { keyword: matching(/^\S(.*\S)?$/s, 'trimmed text') },
    ({ fields: { keyword }, account: { library } }): SearchReply => {
      if (keyword.length > KEYWORD_MAX_LENGTH) {
        throw new Refusal(UnifiedSearchRCode.KeywordTooLong, 'The keyword is too long')
      }
      const own = library.notes.map((note) => ({
        type: SearchResultType.Note,
        id: note.noteId,
        note,
      }))
      const collected = library.collected.map(({ collectId, note }) => ({
        type: SearchResultType.CollectedNote,
        id: collectId,
        note,
      }))
      const noteHits = [...own, ...collected]
        .filter(({ note }) => contains(note.name, keyword) || isIn(note, keyword))
        .slice(0, MOST_HITS)
        .map(({ type, id, note }): SearchHit => ({
          type,
          data: { ...noteData(note, keyword), noteId: id },
        }))
      const folderHits = library.folders
        .filter(({ name }) => contains(name, keyword))
        .map(({ folderId, name, createdAt }): SearchHit => ({
          type: SearchResultType.Folder,
          data: { folderId, title: mark(name, keyword), createTimestamp: createdAt },
        }))
      return { items: [...folderHits, ...noteHits].slice(0, MOST_HITS) }
    },
  )
}

function noteData(note: Note, keyword: string) {
  return {
    type: typeOf(note),
    title: mark(note.name, keyword),
    contentSnippet: excerptOf(note, keyword),
    createTimestamp: note.createdAt,
    fileSizeBytes: note.bytes || null,
    durationSeconds: note.seconds || null,
  }
}

/** A transcript that nobody has read yet isn't made only to be searched. */
function isIn({ segments, content }: Note, keyword: string): boolean {
  if (!segments) return contains(content?.transcript ?? '', keyword)
  return segments.some(({ sectionText }) => contains(sectionText, keyword))
}

function excerptOf(note: Note, keyword: string): string {
  const found = transcriptOf(note).find(({ sectionText }) => contains(sectionText, keyword))
  if (!found) return ''
  const start = Math.max(0, indexIn(found.sectionText, keyword) - SNIPPET_LENGTH / 4)
  return mark(found.sectionText.slice(start, start + SNIPPET_LENGTH), keyword)
}

function indexIn(text: string, keyword: string): number {
  return text.toLowerCase().indexOf(keyword.toLowerCase())
}

function contains(text: string, keyword: string): boolean {
  return indexIn(text, keyword) >= 0
}

/** The text as markup, the keyword in `em` elements wherever it stands. */
function mark(text: string, keyword: string): string {
  const start = indexIn(text, keyword)
  if (start < 0) return escape(text)
  const end = start + keyword.length
  const found = escape(text.slice(start, end))
  return `${escape(text.slice(0, start))}<em>${found}</em>${mark(text.slice(end), keyword)}`
}

function escape(text: string): string {
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')
}

function typeOf({ taskType, source, fileType }: Note): NoteTypeEnum {
  switch (taskType) {
    case TaskType.Meeting:
      return NoteTypeEnum.OnlineMeeting
    case TaskType.YouTube:
      return NoteTypeEnum.YouTube
    case TaskType.Image:
      return NoteTypeEnum.Image
    case TaskType.Document:
      if (fileType === '.docx') return NoteTypeEnum.Word
      return fileType === '.txt' ? NoteTypeEnum.Txt : NoteTypeEnum.PDF
    case TaskType.Audio:
      if (source === NoteSource.Watch) return NoteTypeEnum.Watch
      return source === NoteSource.LocalImport
        ? NoteTypeEnum.UploadAudio
        : NoteTypeEnum.LocalRecording
  }
}
