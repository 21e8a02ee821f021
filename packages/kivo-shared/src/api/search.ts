import type { NoteTypeEnum, SearchResultType } from '../note-enums.ts'
import type { Timestamp } from './envelope.ts'

/** Titles and excerpts mark the matched words with `em` elements. */
export interface SearchNoteData {
  noteId: string
  type: NoteTypeEnum
  title: string
  contentSnippet?: string
  createTimestamp: Timestamp
  fileSizeBytes?: number | null
  durationSeconds?: number | null
}

export interface SearchFolderData {
  folderId: string
  title: string
  createTimestamp?: Timestamp
}

export type SearchHit =
  | {
      type: typeof SearchResultType.Note | typeof SearchResultType.CollectedNote
      data: SearchNoteData
    }
  | { type: typeof SearchResultType.Folder; data: SearchFolderData }

export interface SearchRequest {
  keyword: string
}

export interface SearchReply {
  items: readonly SearchHit[]
}
