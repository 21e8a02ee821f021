import type { OpaqueId } from './envelope.ts'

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
