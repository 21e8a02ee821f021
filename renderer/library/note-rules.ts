import type { NoteListEntry } from 'kivo-shared/api/library.ts'
import { NoteShareStatus, TaskType } from 'kivo-shared/note-enums.ts'
import { LIMIT_MENU_STATUS } from './meeting-status.ts'

/** A meeting that was never recorded leaves a note that can only be deleted for good. */
export function isMenuLimited(taskType: TaskType, taskStatus: number): boolean {
  return taskType === TaskType.Meeting && LIMIT_MENU_STATUS.includes(taskStatus)
}

type MovableFields = Pick<NoteListEntry, 'shareStatus' | 'taskType' | 'taskStatus'>

/** Whether a note can be selected, moved to a folder and moved to the trash. */
export function isNoteMovable({ shareStatus, taskType, taskStatus }: MovableFields): boolean {
  return shareStatus !== NoteShareStatus.Shared && !isMenuLimited(taskType, taskStatus)
}

export const getNoteDetailHref = (noteId: string) => `/dashboard/note/${noteId}`
export const getSharedNoteHref = (collectId: string) => `/dashboard/shared/${collectId}`

/** A note that somebody else shared has a page of its own. */
export function getNoteHref({ noteId, shareStatus, collectId }: NoteListEntry): string {
  const isCollected = shareStatus === NoteShareStatus.Shared && collectId
  return isCollected ? getSharedNoteHref(collectId) : getNoteDetailHref(noteId)
}
