import type { BalanceType } from '../account-enums.ts'
import type {
  NoteShareStatus,
  NoteSource,
  SectionContentType,
  SpeakerScope,
  SpeakerType,
  TaskType,
} from '../note-enums.ts'
import type { OpaqueId, Timestamp } from './envelope.ts'

export interface TranscriptSegment {
  sequence: number
  sectionText: string
  /** Start in the recording; a segment without a time offers no speaker editing. */
  timestampMs?: number | null
  durationMs?: number
  words?: readonly unknown[]
  contentId?: number
  /** The segment's id as text: the form that requests send. */
  compatibleContentId: string
  speakerName?: string
  speakerPortrait?: string
  speakerId?: OpaqueId | null
  speakerType?: SpeakerType | null
}

/** One note with its transcript. `status` is read by the table of its `taskType`. */
export interface NoteDetail {
  noteId: string
  taskId: OpaqueId
  taskType: TaskType
  status: number
  noteName: string
  noteType: string
  noteSourceType: NoteSource
  language: string
  noteCreateTime: Timestamp
  noteLength: string
  folderId?: string | null
  folderName?: string | null
  shareStatus?: NoteShareStatus | null
  taskDetails?: readonly { taskUrl: string }[]
  mediumDetail?: { changeYouTuBePath: string }
  meetingDetail?: { recordingDurationMills?: number; recordingUrl?: string }
  isBalanceSufficient?: boolean
  insufficientBalanceTypes?: readonly BalanceType[] | null
  isRealtimeASR?: boolean
  sectionContentType?: SectionContentType
  splitSectionContentResults?: readonly TranscriptSegment[] | null
}

export interface KeyPoint {
  title: string
  content: string
}

export type SummaryElement =
  | { type: '0'; data: { content: string } }
  | {
      type: '1'
      data: { badge?: string; title: string; content: string; keywords: readonly string[] }
    }
  | { type: '2'; data: { title?: string; keypoint: readonly KeyPoint[] } }

export interface NoteSummary {
  summaryId: string
  summaryType: string
  summaryText?: string
  summaryElements?: readonly SummaryElement[] | null
}

export interface CoachChatMessage {
  sequence: number
  sessionText: string
  /** 0 the user, 1 the assistant. */
  sessionType: 0 | 1
}

export interface Flashcard {
  question: string
  answer: string
}

export interface ProcessedText {
  noteName: string
  summary: NoteSummary
  coachChat?: readonly CoachChatMessage[]
  predictionProblems?: readonly string[]
  flashCards?: readonly Flashcard[] | null
}

export interface NoteCompletionMessage {
  noteId: string
}

export interface InitNoteRequest {
  noteId?: string
  noteSourceType: NoteSource
  taskType: TaskType
  language?: string
  disableRealtimeASR?: boolean
}

export interface InitNoteReply {
  noteId: string
  taskId: OpaqueId
}

export interface ExecuteTaskRequest {
  noteId: string
  taskId: OpaqueId
  taskType: TaskType
  language?: string
  noteName?: string
  doNoteInfos?: readonly { notePath: string }[]
}

export interface TaskResultRequest {
  noteId: string
}

export interface RegenerateNoteRequest {
  noteId: string
  language: string
}

export interface CheckYouTubeUrlRequest {
  url: string
}

export interface CheckYouTubeUrlReply {
  embedUrl: string
}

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

export interface StreamChatRequest {
  noteId: string
  userContent: string
  chatId: ''
}

export interface CleanChatRequest {
  noteId: string
  userId: string
  chatId: ''
}

export interface StopMeetingRequest {
  noteId: string
  taskId: OpaqueId
}

export interface ValidateMeetingRequest {
  content: string
}

export interface ValidateMeetingReply {
  meetingUrl: string
  platformName: string
}

/** Speakers that the user saved by name. */
export interface CustomSpeaker {
  speakerId: OpaqueId
  name: string
  canDelete?: boolean
  usedInCurrentNote?: boolean
  linkTime?: number
}

export interface CustomSpeakerListRequest {
  noteId: string
  keyword?: string
  cursor?: string
  pageSize: number
}

export interface CustomSpeakerPage {
  items: readonly CustomSpeaker[]
  nextCursor?: string | null
  hasMore: boolean
}

export interface ApplySpeakerRequest {
  noteId: string
  taskId: OpaqueId
  contentId: string
  scope: SpeakerScope
  speakerId?: OpaqueId
  name?: string
}

export interface ApplySpeakerReply {
  speakerId: OpaqueId
  name: string
  speakerCreated: boolean
}

export interface UnbindSpeakerRequest {
  noteId: string
  taskId: OpaqueId
  contentId: string
  scope: SpeakerScope
}

export interface RenameSpeakerRequest {
  speakerId: OpaqueId
  name: string
}

export interface RenameSpeakerReply {
  name: string
}

export interface DeleteSpeakerRequest {
  speakerId: OpaqueId
}

export interface ShareNoteLinkReply {
  shareShortUrl: string
}

export interface ShareFileRequest {
  noteId: string
  scene: string
  type: 'docx' | 'pdf' | 'txt'
  bizId?: string
  showSpeakerName?: boolean
}

export interface ShareFileReply {
  downloadURL: string
}

export interface ShareEmailsRequest {
  noteId: string
  emails: readonly string[]
  showSpeakerName: boolean
  bizId?: string
}
