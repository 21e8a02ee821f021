import type { NoteSource, TaskType, TrashItemType } from '../note-enums.ts'
import type { Timestamp } from './envelope.ts'

export interface TrashEntry {
  trashEntryId: string
  itemType: TrashItemType
  bizId: string
  name: string
  deletedTimestamp: Timestamp
  expireTimestamp: Timestamp
  noteInfo?: { taskType: TaskType; noteSource: NoteSource; noteType: string }
  folderInfo?: { recoverableNoteCount: number }
}

export interface TrashListReply {
  items: readonly TrashEntry[]
}

export interface TrashEntriesRequest {
  trashEntryIds: readonly string[]
}
