import type { DeleteFolderRequest, NoteIdRequest, NoteIdsRequest } from 'kivo-shared/api/library.ts'
import type { TrashEntriesRequest, TrashListReply } from 'kivo-shared/api/trash.ts'
import { businessRequester } from '../requests/requesters.ts'

export const moveNoteToTrash = (request: NoteIdRequest) =>
  businessRequester.post<void>('/api/trash/moveNote', request, {
    _extraSignParams: [request.noteId],
  })

export const apiBatchMoveNotesToTrash = (request: NoteIdsRequest) =>
  businessRequester.post<void>('/api/trash/moveNote/batch', request)

export const moveFolderToTrash = (request: DeleteFolderRequest) =>
  businessRequester.post<void>('/api/trash/moveFolder', request)

export const getTrashList = () =>
  businessRequester.post<TrashListReply>('/api/trash/list', {}, { disableNetworkErrorToast: true })

export const restoreTrashEntries = (request: TrashEntriesRequest) =>
  businessRequester.post<void>('/api/trash/restore', request)

export const permanentlyDeleteTrashEntries = (request: TrashEntriesRequest) =>
  businessRequester.post<void>('/api/trash/permanentlyDelete', request)
