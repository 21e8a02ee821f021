import type { NoteIdRequest, RenameNoteRequest } from 'kivo-shared/api/library.ts'
import type {
  CheckYouTubeUrlReply,
  CheckYouTubeUrlRequest,
  CleanChatRequest,
  ExecuteTaskRequest,
  Flashcard,
  GenerateSummaryRequest,
  InitNoteReply,
  InitNoteRequest,
  NoteDetail,
  ProcessedText,
  RegenerateNoteRequest,
  SaveSummaryRequest,
  SaveSummaryV2Request,
  SaveTranscriptionReply,
  SaveTranscriptionRequest,
  StopMeetingRequest,
  StreamChatRequest,
  TaskResultRequest,
  TranslateRequest,
  ValidateMeetingReply,
  ValidateMeetingRequest,
} from 'kivo-shared/api/note.ts'
import { env } from '../env.ts'
import { sseRequester, type EventStreamHandling } from '../requests/event-stream.ts'
import { getHeaders } from '../requests/headers.ts'
import { businessRequester } from '../requests/requesters.ts'

/** Translations and flashcards are made while the call waits. */
const GENERATION_TIMEOUT_MS = 120_000

export const initNote = (request: InitNoteRequest) =>
  businessRequester.post<InitNoteReply>('/api/note/init', request)

export const executeTask = (request: ExecuteTaskRequest) => {
  const paths = request.doNoteInfos?.map((info) => info.notePath) ?? []
  return businessRequester.post<void>('/api/note/execute', request, {
    _extraSignParams: [request.noteId, request.taskId, ...paths],
  })
}

export const getTaskResult = (request: TaskResultRequest) =>
  businessRequester.post<NoteDetail>(
    '/api/note/result',
    { ...request, taskId: 0, taskType: 0 },
    { _extraSignParams: [request.noteId, 0, 0], disableNetworkErrorToast: true },
  )

export const deleteNote = (request: NoteIdRequest) =>
  businessRequester.post<void>('/api/note/delete', request, { _extraSignParams: [request.noteId] })

export const renameNote = (request: RenameNoteRequest) =>
  businessRequester.post<void>('/api/note/rename', request, { _extraSignParams: [request.noteId] })

export const regenerateNote = (request: RegenerateNoteRequest) =>
  businessRequester.post<void>('/api/note/regenerate', request, {
    _extraSignParams: [request.noteId],
    paywallGate: true,
  })

export const checkYouTubeUrl = (request: CheckYouTubeUrlRequest) =>
  businessRequester.post<CheckYouTubeUrlReply>('/api/note/checkYouTubeUrl', request)

export const saveTranscription = (request: SaveTranscriptionRequest) =>
  businessRequester.post<SaveTranscriptionReply>('/api/note/save/text', request)

export const getProcessedText = (request: NoteIdRequest) =>
  businessRequester.post<ProcessedText>('/api/summary/v2/simplified-processed-result', request, {
    _extraSignParams: [request.noteId],
    disableNetworkErrorToast: true,
  })

export const generateSummary = (request: GenerateSummaryRequest) =>
  businessRequester.post<void>('/api/summary/v2/simplified-regenerate', request, {
    _extraSignParams: [request.noteId],
  })

export const saveSummary = (request: SaveSummaryRequest) =>
  businessRequester.post<void>('/api/summary/save/text', request)

export const saveSummaryV2 = (request: SaveSummaryV2Request) =>
  businessRequester.post<void>('/api/summary/result/edit', request)

export const generateFlashcards = (request: NoteIdRequest) =>
  businessRequester.post<readonly Flashcard[]>('/api/summary/generate/flashcard', request, {
    timeout: GENERATION_TIMEOUT_MS,
    paywallGate: true,
  })

export const apiTranslate = (request: TranslateRequest) =>
  businessRequester.post<void>('/api/translate/translate', request, {
    _extraSignParams: [request.language, request.noteId, request.sceneType],
    timeout: GENERATION_TIMEOUT_MS,
    paywallGate: true,
  })

/** Asks the coach; the answer arrives in events and resolves at its end. */
export const streamChat = async (request: StreamChatRequest, handling: EventStreamHandling) => {
  const headers = await getHeaders([request.noteId, request.userContent])
  return sseRequester(`${env.apiBaseUrl}/api/chat/stream/chat`, request, headers, handling)
}

export const cleanChat = (request: CleanChatRequest) =>
  businessRequester.post<void>('/api/chat/clean/chat', request, {
    _extraSignParams: [request.noteId],
  })

export const stopMeeting = (request: StopMeetingRequest) =>
  businessRequester.post<void>('/api/meeting/stopRecording', request, {
    _extraSignParams: [request.noteId, request.taskId],
  })

export const validateMeeting = (request: ValidateMeetingRequest) =>
  businessRequester.post<ValidateMeetingReply>('/api/meeting/validate', request)
