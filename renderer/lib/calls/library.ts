import type {
  BatchMoveNoteResult,
  BatchMoveNotesRequest,
  CollectedNoteDetail,
  CollectIdRequest,
  CollectNoteReply,
  CreateFolderRequest,
  DeleteFolderRequest,
  FolderListReply,
  FolderListRequest,
  MoveNoteRequest,
  NoteIdRequest,
  NoteIdsRequest,
  NoteListEntry,
  RenameFolderReply,
  RenameFolderRequest,
  SearchReply,
  SearchRequest,
  ShareUrlRequest,
  TrashEntriesRequest,
  TrashListReply,
} from 'kivo-shared/api/library.ts'
import { businessRequester } from '../requests/requesters.ts'

export const getNoteList = () => businessRequester.get<readonly NoteListEntry[]>('/api/note/list')

export const apiSearchQuery = (request: SearchRequest, signal: AbortSignal) =>
  businessRequester.post<SearchReply>('/api/search/query', request, {
    signal,
    disableNetworkErrorToast: true,
  })

// Notes that other users shared

export const collectNote = (request: ShareUrlRequest) =>
  businessRequester.post<CollectNoteReply>('/api/collect/collectNote', request)

export const getNoteIdByShareUrl = (request: ShareUrlRequest) =>
  businessRequester.post<NoteIdRequest>('/api/collect/getNoteIdByShareUrl', request)

export const getSharedNoteDetail = (request: CollectIdRequest) =>
  businessRequester.post<CollectedNoteDetail>('/api/collect/getNoteResult', request, {
    _extraSignParams: [request.collectId],
    disableNetworkErrorToast: true,
  })

export const cancelCollect = (collectId: string) =>
  businessRequester.post<void>(
    '/api/collect/cancelCollect',
    { collectId },
    { _extraSignParams: [collectId] },
  )

// Folders

export const getFolderList = (request: FolderListRequest) =>
  businessRequester.post<FolderListReply>('/api/folder/list', request)

export const createFolder = (request: CreateFolderRequest) =>
  businessRequester.post<void>('/api/folder/create', request)

export const renameFolder = (request: RenameFolderRequest) =>
  businessRequester.post<RenameFolderReply>('/api/folder/rename', request)

export const deleteFolder = (request: DeleteFolderRequest) =>
  businessRequester.post<void>('/api/folder/delete', request)

export const moveNote = (request: MoveNoteRequest) =>
  businessRequester.post<void>('/api/folder/move-note', request)

export const moveNotesToFolderBatch = (request: BatchMoveNotesRequest) =>
  businessRequester.post<BatchMoveNoteResult>('/api/folder/moveNote/batch', request)

// Trash

export const moveNoteToTrash = (request: NoteIdRequest) =>
  businessRequester.post<void>('/api/trash/moveNote', request, {
    _extraSignParams: [request.noteId],
  })

export const apiBatchMoveNotesToTrash = (request: NoteIdsRequest) =>
  businessRequester.post<void>('/api/trash/moveNote/batch', request)

export const moveFolderToTrash = (request: DeleteFolderRequest) =>
  businessRequester.post<void>('/api/trash/moveFolder', request)

export const getTrashList = () => businessRequester.post<TrashListReply>('/api/trash/list', {})

export const restoreTrashEntries = (request: TrashEntriesRequest) =>
  businessRequester.post<void>('/api/trash/restore', request)

export const permanentlyDeleteTrashEntries = (request: TrashEntriesRequest) =>
  businessRequester.post<void>('/api/trash/permanentlyDelete', request)
