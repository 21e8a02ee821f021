import type { DeleteFolderRequest, NoteIdRequest, NoteIdsRequest } from 'kivo-shared/api/library.ts'
import type { TrashEntriesRequest, TrashEntry, TrashListReply } from 'kivo-shared/api/trash.ts'
import { businessRequester } from '../requests/requesters.ts'
import { count, list, neededText, optional, record, text } from './readers.ts'

const readTrash = record<TrashListReply>({
  items: list(
    record<TrashEntry>({
      trashEntryId: neededText,
      name: text,
      noteInfo: optional(record<NonNullable<TrashEntry['noteInfo']>>({ noteType: text })),
      folderInfo: optional(record({ recoverableNoteCount: count })),
    }),
  ),
})

export const moveNoteToTrash = (request: NoteIdRequest) =>
  businessRequester.post<void>('/api/trash/moveNote', request, {
    _extraSignParams: [request.noteId],
  })

export const apiBatchMoveNotesToTrash = (request: NoteIdsRequest) =>
  businessRequester.post<void>('/api/trash/moveNote/batch', request)

export const moveFolderToTrash = (request: DeleteFolderRequest) =>
  businessRequester.post<void>('/api/trash/moveFolder', request)

export const getTrashList = () =>
  businessRequester.post('/api/trash/list', {}, { disableNetworkErrorToast: true }).then(readTrash)

export const restoreTrashEntries = (request: TrashEntriesRequest) =>
  businessRequester.post<void>('/api/trash/restore', request)

export const permanentlyDeleteTrashEntries = (request: TrashEntriesRequest) =>
  businessRequester.post<void>('/api/trash/permanentlyDelete', request)
