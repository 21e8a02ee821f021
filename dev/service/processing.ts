import {
  AudioStatus,
  DocumentStatus,
  MeetingStatus,
  TaskType,
  YouTubeStatus,
} from 'kivo-shared/note-enums.ts'
import { SummaryRCode } from 'kivo-shared/result-codes.ts'
import type { Account } from './accounts.ts'
import { summarise, transcribe } from './contents.ts'
import { type Note, UNNAMED } from './library-state.ts'
import type { Notify } from './notices.ts'
import type { Content } from './sample/content/content.ts'

const processing = {
  [TaskType.Audio]: AudioStatus.Processing,
  [TaskType.Image]: AudioStatus.Processing,
  [TaskType.Document]: DocumentStatus.Processing,
  [TaskType.YouTube]: YouTubeStatus.Processing,
  [TaskType.Meeting]: MeetingStatus.Asring,
}

/** A finished note's status, by its kind. */
export const completed = {
  [TaskType.Audio]: AudioStatus.Completed,
  [TaskType.Image]: AudioStatus.Completed,
  [TaskType.Document]: DocumentStatus.Completed,
  [TaskType.YouTube]: YouTubeStatus.Completed,
  [TaskType.Meeting]: MeetingStatus.Completed,
}

/** Transcribes and summarises notes; each of the two steps takes the given time. */
export function createProcessing(notify: Notify, stepMs: number) {
  const timers = new Set<NodeJS.Timeout>()

  function later(step: () => void, steps = 1) {
    const timer = setTimeout(() => {
      timers.delete(timer)
      step()
    }, stepMs * steps)
    timers.add(timer)
  }

  function finish(account: Account, note: Note, content: Content, steps = 1) {
    note.summaryCode = SummaryRCode.Processing
    later(() => {
      transcribe(account.library, note, content)
      setStatus(account, note, completed[note.taskType])
      notify.transcribed(account, note.noteId)
      later(() => {
        summarise(note, content)
        if (note.name === UNNAMED) note.name = content.summary.title
        notify.noteState(account, note.noteId)
        notify.summarised(account, note.noteId)
      })
    }, steps)
  }

  function setStatus(account: Account, note: Note, status: number) {
    note.status = status
    notify.noteState(account, note.noteId)
  }

  return {
    /** Transcribes after so many steps, then summarises. */
    finish,

    /** Lets the note reach a status after so many steps. */
    reach(account: Account, note: Note, status: number, steps: number) {
      later(() => setStatus(account, note, status), steps)
    },

    start(account: Account, note: Note, content: Content) {
      note.status = processing[note.taskType]
      finish(account, note, content)
    },

    /** Goes on with what was being processed before; the first time that the user looks. */
    resume(account: Account) {
      account.library.pending
        .splice(0)
        .forEach(({ note, content }, index) => finish(account, note, content, 4 + 2 * index))
    },

    summarise(account: Account, note: Note, content: Content, summaryType: string) {
      note.summaryCode = SummaryRCode.Processing
      later(() => {
        summarise(note, content, summaryType)
        notify.summarised(account, note.noteId)
      })
    },

    close() {
      for (const timer of timers) clearTimeout(timer)
    },
  }
}

export type Processing = ReturnType<typeof createProcessing>
