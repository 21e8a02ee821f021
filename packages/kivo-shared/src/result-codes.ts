// The `rCode` of a failed call. Small codes belong to their family of calls; 400, 420, 421 and 500
// mean the same everywhere: bad parameters, a plan is needed, its limit is reached, a server fault.

export const CollectNoteRCode = {
  InvalidNote: 1,
  NoteNotFound: 2,
  AlreadyCollected: 3,
  OwnNote: 4,
  NotSubscribed: 420,
} as const
export type CollectNoteRCode = (typeof CollectNoteRCode)[keyof typeof CollectNoteRCode]

/** State of a note's AI summary. */
export const SummaryRCode = {
  Success: 0,
  Processing: 1,
  ExceedsFreeLimit: 420,
  ExceedsSubscriptionLimit: 421,
  Failed: 8001,
  TooManyTimes: 8002,
} as const
export type SummaryRCode = (typeof SummaryRCode)[keyof typeof SummaryRCode]

export const TeamSettingsRCode = {
  Success: 0,
  PermissionDenied: 1,
  InvalidParam: 2,
  AlreadyInAnotherTeam: 3,
  HasPersonalSubscription: 4,
  ExceedSeatLimit: 5,
  OwnerCantLeave: 6,
  DuplicateInvite: 7,
  TeamNotFound: 8,
  ServerError: 500,
} as const
export type TeamSettingsRCode = (typeof TeamSettingsRCode)[keyof typeof TeamSettingsRCode]

export const FolderRCode = {
  VersionChanged: 1,
  FolderNameInvalid: 2,
  FolderNameExists: 3,
  FolderNotFound: 4,
  NoteNotFound: 5,
  NoteAlreadyInFolder: 6,
  NoteNotInFolder: 7,
  FolderMismatchUser: 8,
} as const
export type FolderRCode = (typeof FolderRCode)[keyof typeof FolderRCode]

export const UnifiedSearchRCode = {
  Success: 0,
  KeywordTooLong: 1,
  TooFrequent: 2,
  ParamError: 400,
  ServerError: 500,
} as const
export type UnifiedSearchRCode = (typeof UnifiedSearchRCode)[keyof typeof UnifiedSearchRCode]

export const SpeakerRCode = {
  ResourceNotFoundOrForbidden: 1,
  UnsupportedNote: 2,
  InvalidName: 3,
  NameConflict: 4,
  SpeakerInUse: 5,
  VersionConflict: 6,
  StaleTask: 7,
  Busy: 8,
  DataPreparing: 9,
  ParamInvalid: 400,
  ServerBusy: 500,
} as const
export type SpeakerRCode = (typeof SpeakerRCode)[keyof typeof SpeakerRCode]

export const TrashRCode = {
  ObjectDeleted: 1,
  Conflict: 3,
  InvalidParams: 400,
  ServerError: 500,
} as const
export type TrashRCode = (typeof TrashRCode)[keyof typeof TrashRCode]

export const ShareNoteRCode = {
  Processing: 402,
  Unsubscribed: 420,
} as const
export type ShareNoteRCode = (typeof ShareNoteRCode)[keyof typeof ShareNoteRCode]

export const ShareEmailsRCode = {
  DailyLimitExceeded: 1,
  Unsubscribed: 420,
} as const
export type ShareEmailsRCode = (typeof ShareEmailsRCode)[keyof typeof ShareEmailsRCode]

export const RegenerateNoteRCode = {
  TrialBalanceInsufficient: 420,
  BalanceInsufficient: 421,
} as const
export type RegenerateNoteRCode = (typeof RegenerateNoteRCode)[keyof typeof RegenerateNoteRCode]

export const PaywallGateRCode = {
  Trigger: 420,
} as const
export type PaywallGateRCode = (typeof PaywallGateRCode)[keyof typeof PaywallGateRCode]
