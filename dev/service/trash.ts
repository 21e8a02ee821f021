import type { TrashEntriesRequest, TrashEntry, TrashListReply } from 'kivo-shared/api/trash.ts'
import { TrashItemType } from 'kivo-shared/note-enums.ts'
import type { Calls } from './calls.ts'
import { filledText, listOf } from './fields.ts'
import type { TrashItem } from './library-state.ts'
import type { Notify } from './notices.ts'

const KEPT_MS = 30 * 24 * 60 * 60 * 1000
const BATCH_SIZE = 50

const entries = { trashEntryIds: listOf(filledText, BATCH_SIZE) }

export function addTrashCalls(calls: Calls, notify: Notify) {
  calls.post<object>('/api/trash/list', {}, ({ account }): TrashListReply => {
    const { library } = account
    library.trash = library.trash.filter(({ deletedAt }) => Date.now() < deletedAt + KEPT_MS)
    return { items: library.trash.map(trashEntry) }
  })

  calls.post<TrashEntriesRequest>('/api/trash/restore', entries, (call) => {
    const { library } = call.account
    for (const { folder, notes } of take(library, call.fields)) {
      if (folder) {
        library.folders.unshift(folder)
        notify.folder(call, 'RESTORE_FROM_TRASH')
      }
      for (const note of notes) {
        if (!library.folders.some(({ folderId }) => folderId === note.folderId)) note.folderId = ''
        library.notes.push(note)
        notify.note(call, 'RESTORE_FROM_TRASH', note.noteId)
      }
    }
    library.notes.sort((one, other) => other.createdAt - one.createdAt)
  })

  calls.post<TrashEntriesRequest>('/api/trash/permanentlyDelete', entries, (call) => {
    for (const { folder, notes } of take(call.account.library, call.fields)) {
      if (folder) notify.folder(call, 'DELETE')
      for (const { noteId } of notes) notify.note(call, 'DELETE', noteId)
    }
  })
}

function take(library: { trash: TrashItem[] }, { trashEntryIds }: TrashEntriesRequest) {
  const taken = library.trash.filter(({ trashEntryId }) => trashEntryIds.includes(trashEntryId))
  library.trash = library.trash.filter((item) => !taken.includes(item))
  return taken
}

function trashEntry({ trashEntryId, deletedAt, folder, notes }: TrashItem): TrashEntry {
  const common = {
    trashEntryId,
    deletedTimestamp: deletedAt,
    expireTimestamp: deletedAt + KEPT_MS,
  }
  if (folder) {
    return {
      ...common,
      itemType: TrashItemType.Folder,
      bizId: folder.folderId,
      name: folder.name,
      folderInfo: { recoverableNoteCount: notes.length },
    }
  }
  const [note] = notes
  if (!note) throw new Error(`The trash entry ${trashEntryId} holds nothing`)
  return {
    ...common,
    itemType: TrashItemType.Note,
    bizId: note.noteId,
    name: note.name,
    noteInfo: { taskType: note.taskType, noteSource: note.source, noteType: note.fileType },
  }
}
