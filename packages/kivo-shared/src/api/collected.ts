import type { NoteDetail, SummaryElement } from './note.ts'

export interface CollectIdRequest {
  collectId: string
}

export interface ShareUrlRequest {
  shareUrl: string
}

export interface CollectNoteReply {
  collectNoteResult: { collectId: string }
}

export interface CollectedSummary {
  compatibleSummaryId: string
  summaryText?: string
  summaryElements?: readonly SummaryElement[] | null
}

export interface CollectedNoteDetail {
  collectSummaryResult?: {
    summary?: readonly CollectedSummary[]
    selectedSummaryId?: string
  }
  collectNoteResult?: NoteDetail
}
