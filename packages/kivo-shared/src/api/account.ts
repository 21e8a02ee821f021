import type { AuthType, CareerTypeEnum, FeedbackScene, FeedbackType } from '../account-enums.ts'

export interface UserProfile {
  userId: string
  name: string
  email: string
  /** The picture's address; may be empty. */
  portrait: string
  authType: AuthType
}

export interface CurrentUserReply {
  user: UserProfile
}

export interface FeedbackRequest {
  contact: string
  content: string
  scene: FeedbackScene
  bizId?: string
  attachments?: readonly string[]
  type?: FeedbackType
}

export interface CareerRequest {
  careerType: CareerTypeEnum
}

export interface InviteCodeRequest {
  inviteCode: string
}

export interface DesktopDownload {
  platform: string
  arch: string
  url: string
}

export interface LatestDesktopDownload {
  downloads: readonly DesktopDownload[]
}

export interface NewcomerCheckRequest {
  scenes: readonly string[]
}

export type NewcomerCheckReply = Readonly<Record<string, { complete: boolean }>>

export interface NewcomerCompleteRequest {
  scene: string
}
