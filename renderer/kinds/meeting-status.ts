import { MeetingStatus } from 'kivo-shared/note-enums.ts'

// The phases of a meeting note. A state may belong to several groups, or to none.

/** The service's bot is on its way into the meeting. */
export const JOIN_STATUS: readonly number[] = [
  MeetingStatus.Scheduling,
  MeetingStatus.Preparing,
  MeetingStatus.Waiting,
  MeetingStatus.Requiring,
]

/** Joining or recording ended without a recording. */
export const JOIN_RECORD_FINAL_STATUS: readonly number[] = [
  MeetingStatus.MeetingNotStarted,
  MeetingStatus.MeetingEnded,
  MeetingStatus.MeetingNotFound,
  MeetingStatus.JoinFailed,
  MeetingStatus.JoinRejected,
  MeetingStatus.WaitFailed,
  MeetingStatus.RequireRejected,
  MeetingStatus.RecordFailed,
  MeetingStatus.ProcessFailed,
]

export const JOIN_RECORD_STATUS: readonly number[] = [
  MeetingStatus.Initializing,
  ...JOIN_STATUS,
  ...JOIN_RECORD_FINAL_STATUS,
]

export const TRANSCRIPTION_EXCEPTION_STATUS: readonly number[] = [
  MeetingStatus.AsrFailed,
  MeetingStatus.LimitExceeded,
  MeetingStatus.FreeLimitExceeded,
]

const ASR_FINAL_STATUS: readonly number[] = [
  MeetingStatus.Completed,
  ...TRANSCRIPTION_EXCEPTION_STATUS,
]

/** Nothing more will happen by itself. */
export const FINAL_STATUS: readonly number[] = [...JOIN_RECORD_FINAL_STATUS, ...ASR_FINAL_STATUS]

/** The note has a menu. */
export const ENABLE_MENU_STATUS: readonly number[] = [MeetingStatus.Asring, ...FINAL_STATUS]

/** The note can only be deleted for good. */
export const LIMIT_MENU_STATUS = JOIN_RECORD_FINAL_STATUS
