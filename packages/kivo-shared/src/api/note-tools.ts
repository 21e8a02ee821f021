import type { TaskType } from '../note-enums.ts'
import type { SummaryElement, TranscriptSegment } from './note.ts'

export interface GenerateSummaryRequest {
  noteId: string
  summaryType: string
  summarySize: 0
}

export interface SaveSummaryRequest {
  noteId: string
  summaryId: string
  operateType: 0
  saveContent: string
}

export interface SaveSummaryV2Request {
  noteId: string
  summaryId: string
  summaryElements: readonly SummaryElement[]
}

export interface SaveTranscriptionRequest {
  noteId: string
  operateType: 1
  saveContentList?: readonly { contentId: string; content: string }[]
  saveContent?: { content: string }
}

export interface SaveTranscriptionReply {
  splitSectionContentResults?: readonly TranscriptSegment[] | null
}

export interface TranslateRequest {
  noteId: string
  taskType: TaskType
  language: string
  sceneType: 'TITLE' | 'ASR' | 'SUMMARY' | 'FLASHCARD'
}
