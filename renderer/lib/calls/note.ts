import type { NoteIdRequest } from 'kivo-shared/api/library.ts'
import type {
  CheckYouTubeUrlReply,
  CheckYouTubeUrlRequest,
  ExecuteTaskRequest,
  InitNoteReply,
  InitNoteRequest,
  NoteDetail,
  ProcessedText,
  RegenerateNoteRequest,
  TaskResultRequest,
} from 'kivo-shared/api/note.ts'
import { businessRequester } from '../requests/requesters.ts'

export const initNote = (request: InitNoteRequest) =>
  businessRequester.post<InitNoteReply>('/api/note/init', request, { paywallGate: true })

export const executeTask = (request: ExecuteTaskRequest) => {
  const paths = request.doNoteInfos?.map((info) => info.notePath) ?? []
  return businessRequester.post<void>('/api/note/execute', request, {
    _extraSignParams: [request.noteId, request.taskId, ...paths],
    paywallGate: true,
  })
}

export const getTaskResult = (request: TaskResultRequest) =>
  businessRequester.post<NoteDetail>(
    '/api/note/result',
    { ...request, taskId: 0, taskType: 0 },
    { _extraSignParams: [request.noteId, 0, 0], disableNetworkErrorToast: true },
  )

export const regenerateNote = (request: RegenerateNoteRequest) =>
  businessRequester.post<void>('/api/note/regenerate', request, {
    _extraSignParams: [request.noteId],
    paywallGate: true,
  })

export const checkYouTubeUrl = (request: CheckYouTubeUrlRequest) =>
  businessRequester.post<CheckYouTubeUrlReply>('/api/note/checkYouTubeUrl', request)

export const getProcessedText = (request: NoteIdRequest) =>
  businessRequester.post<ProcessedText>('/api/summary/v2/simplified-processed-result', request, {
    _extraSignParams: [request.noteId],
    disableNetworkErrorToast: true,
  })
