import type { NoteListEntry } from 'kivo-shared/api/library.ts'
import { NoteShareStatus, TaskType } from 'kivo-shared/note-enums.ts'
import { getNoteDetailHref, getSharedNoteHref } from '../lib/navigation/places.ts'
import { ENABLE_MENU_STATUS, LIMIT_MENU_STATUS } from './meeting-status.ts'

type NoteState = Pick<NoteListEntry, 'taskType' | 'taskStatus' | 'shareStatus'>
type NoteIds = Pick<NoteListEntry, 'noteId' | 'shareStatus' | 'collectId'>

/** A meeting's note has no menu while the bot is at work. */
export function hasNoteMenu({ taskType, taskStatus }: NoteState): boolean {
  return taskType !== TaskType.Meeting || ENABLE_MENU_STATUS.includes(taskStatus)
}

/** A meeting that was never recorded leaves a note that can only be deleted for good. */
export function isMenuLimited(taskType: TaskType, taskStatus: number): boolean {
  return taskType === TaskType.Meeting && LIMIT_MENU_STATUS.includes(taskStatus)
}

/** Whether a note can be selected, moved to a folder and moved to the trash. */
export function isNoteMovable({ shareStatus, taskType, taskStatus }: NoteState): boolean {
  return shareStatus !== NoteShareStatus.Shared && !isMenuLimited(taskType, taskStatus)
}

/** A note that somebody else shared has a page of its own. */
export function getNoteHref({ noteId, shareStatus, collectId }: NoteIds): string {
  const isCollected = shareStatus === NoteShareStatus.Shared && collectId
  return isCollected ? getSharedNoteHref(collectId) : getNoteDetailHref(noteId)
}
