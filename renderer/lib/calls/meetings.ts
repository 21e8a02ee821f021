import type {
  StopMeetingRequest,
  ValidateMeetingReply,
  ValidateMeetingRequest,
} from 'kivo-shared/api/meetings.ts'
import { businessRequester } from '../requests/requesters.ts'
import { neededText, record, text } from './readers.ts'

const readMeeting = record<ValidateMeetingReply>({ meetingUrl: neededText, platformName: text })

export const stopMeeting = (request: StopMeetingRequest) =>
  businessRequester.post<void>('/api/meeting/stopRecording', request, {
    _extraSignParams: [request.noteId, request.taskId],
  })

export const validateMeeting = (request: ValidateMeetingRequest) =>
  businessRequester.post('/api/meeting/validate', request).then(readMeeting)
