import type {
  CheckYouTubeUrlReply,
  CheckYouTubeUrlRequest,
  ExecuteTaskRequest,
  InitNoteReply,
  InitNoteRequest,
} from 'kivo-shared/api/note.ts'
import type { ValidateMeetingReply, ValidateMeetingRequest } from 'kivo-shared/api/meetings.ts'
import { completeNewcomer, checkNewcomer } from '../lib/calls/account.ts'
import * as meetingCalls from '../lib/calls/meetings.ts'
import * as calls from '../lib/calls/note.ts'

// A note comes into being in two calls: it is initialised, then its task is run on a source.

export const initNote = (request: InitNoteRequest): Promise<InitNoteReply> =>
  calls.initNote(request)

interface TaskParams extends Omit<ExecuteTaskRequest, 'doNoteInfos'> {
  /** An uploaded file, or a link. */
  notePath: string
}

export const doTask = ({ notePath, ...task }: TaskParams): Promise<void> =>
  calls.executeTask({ ...task, doNoteInfos: [{ notePath }] })

/** What becomes of a file or link that has been found good. */
export interface NewNote {
  init: Omit<InitNoteRequest, 'noteId'>
  task: Omit<TaskParams, 'noteId' | 'taskId'>
}

export const checkYouTubeUrl = (request: CheckYouTubeUrlRequest): Promise<CheckYouTubeUrlReply> =>
  calls.checkYouTubeUrl(request)

export const validateMeeting = (request: ValidateMeetingRequest): Promise<ValidateMeetingReply> =>
  meetingCalls.validateMeeting(request)

const MEETING_RECORD = 'MEETING_RECORD'

/** Whether the user has yet to see how a meeting is recorded; false where that can't be learnt. */
export async function isMeetingNewcomer(): Promise<boolean> {
  try {
    const { [MEETING_RECORD]: scene } = await checkNewcomer({ scenes: [MEETING_RECORD] })
    return scene?.complete === false
  } catch {
    return false
  }
}

/** If this fails, the guide comes again after the next start. */
export function completeMeetingGuide(): void {
  completeNewcomer({ scene: MEETING_RECORD }).catch(() => {})
}
