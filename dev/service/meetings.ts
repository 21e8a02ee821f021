import type {
  StopMeetingRequest,
  ValidateMeetingReply,
  ValidateMeetingRequest,
} from 'kivo-shared/api/meetings.ts'
import { MeetingStatus } from 'kivo-shared/note-enums.ts'
import type { Account } from './accounts.ts'
import type { Calls } from './calls.ts'
import { filledText, opaqueId } from './fields.ts'
import { noteOf } from './library.ts'
import type { Note } from './library-state.ts'
import type { Processing } from './processing.ts'
import { Refusal } from './refusal.ts'
import { contentIn } from './sample/content/contents.ts'

const InvalidMeeting = { BadLink: 1, BotBusy: 2, PlanNeeded: 3, UnknownPlatform: 4 } as const

const { Scheduling, Waiting, Recording, Exiting, Processing: Saving } = MeetingStatus

/** The bot that joins online meetings and records them until it is told to stop. */
export function addMeetingCalls(calls: Calls, processing: Processing) {
  const busyBots = new Set<Account>()

  calls.post<ValidateMeetingRequest>(
    '/api/meeting/validate',
    { content: filledText },
    ({ fields: { content }, account }): ValidateMeetingReply => {
      const [meetingUrl, host = ''] = /https?:\/\/([\w.-]+)\/\S+/.exec(content) ?? []
      if (!meetingUrl) throw new Refusal(InvalidMeeting.BadLink, 'There is no meeting link in it')
      const platformName = /zoom|meet|teams/.exec(host)?.[0]
      if (!platformName)
        throw new Refusal(InvalidMeeting.UnknownPlatform, 'The bot can’t join there')
      if (!account.subscription.status)
        throw new Refusal(InvalidMeeting.PlanNeeded, 'A plan is needed')
      if (busyBots.has(account))
        throw new Refusal(InvalidMeeting.BotBusy, 'The bot is in a meeting')
      return {
        meetingUrl,
        platformName: platformName.charAt(0).toUpperCase() + platformName.slice(1),
      }
    },
  )

  calls.post<StopMeetingRequest>(
    '/api/meeting/stopRecording',
    { noteId: filledText, taskId: opaqueId },
    (call) => {
      const { account } = call
      const note = noteOf(call, call.fields.noteId)
      if (note.status !== Recording) throw new Refusal(400, 'Nothing is being recorded')
      note.seconds = Math.ceil((Date.now() - note.createdAt) / 1000)
      note.status = Exiting
      busyBots.delete(account)
      processing.reach(account, note, Saving, 1)
      processing.finish(account, note, contentIn(note.language, note.taskType), 2)
    },
    { sign: ({ noteId, taskId }) => [noteId, taskId] },
  )

  return {
    join(account: Account, note: Note) {
      busyBots.add(account)
      note.status = Scheduling
      processing.reach(account, note, Waiting, 1)
      processing.reach(account, note, Recording, 2)
    },
  }
}

export type MeetingBot = ReturnType<typeof addMeetingCalls>
