import type {
  ApplySpeakerReply,
  ApplySpeakerRequest,
  CustomSpeakerListRequest,
  CustomSpeakerPage,
  DeleteSpeakerRequest,
  RenameSpeakerReply,
  RenameSpeakerRequest,
  UnbindSpeakerRequest,
} from 'kivo-shared/api/speakers.ts'
import { businessRequester } from '../requests/requesters.ts'

export const getCustomSpeakerList = (request: CustomSpeakerListRequest) =>
  businessRequester.post<CustomSpeakerPage>('/api/speaker/custom/list', request)

export const applySpeaker = (request: ApplySpeakerRequest) =>
  businessRequester.post<ApplySpeakerReply>('/api/speaker/apply', request)

export const unbindSpeaker = (request: UnbindSpeakerRequest) =>
  businessRequester.post<void>('/api/speaker/unbind', request)

export const renameSpeaker = (request: RenameSpeakerRequest) =>
  businessRequester.post<RenameSpeakerReply>('/api/speaker/custom/rename', request)

export const deleteSpeaker = (request: DeleteSpeakerRequest) =>
  businessRequester.post<void>('/api/speaker/custom/delete', request)
