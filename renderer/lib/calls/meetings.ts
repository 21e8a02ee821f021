import type {
  StopMeetingRequest,
  ValidateMeetingReply,
  ValidateMeetingRequest,
} from 'kivo-shared/api/meetings.ts'
import { businessRequester } from '../requests/requesters.ts'

export const stopMeeting = (request: StopMeetingRequest) =>
  businessRequester.post<void>('/api/meeting/stopRecording', request, {
    _extraSignParams: [request.noteId, request.taskId],
  })

export const validateMeeting = (request: ValidateMeetingRequest) =>
  businessRequester.post<ValidateMeetingReply>('/api/meeting/validate', request)
