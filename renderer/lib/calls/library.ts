import type {
  BatchMoveNoteResult,
  BatchMoveNotesRequest,
  CreateFolderRequest,
  DeleteFolderRequest,
  FolderListReply,
  FolderListRequest,
  MoveNoteRequest,
  NoteIdRequest,
  NoteListEntry,
  RenameFolderReply,
  RenameFolderRequest,
  RenameNoteRequest,
} from 'kivo-shared/api/library.ts'
import { businessRequester, type ApiRequestOptions } from '../requests/requesters.ts'

/** A list that can't be fetched says so itself. */
export const getNoteList = () =>
  businessRequester.get<readonly NoteListEntry[]>('/api/note/list', {
    disableNetworkErrorToast: true,
  })

export const getFolderList = (request: FolderListRequest, options?: ApiRequestOptions) =>
  businessRequester.post<FolderListReply>('/api/folder/list', request, options)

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

export const deleteNote = (request: NoteIdRequest) =>
  businessRequester.post<void>('/api/note/delete', request, { _extraSignParams: [request.noteId] })

export const renameNote = (request: RenameNoteRequest) =>
  businessRequester.post<void>('/api/note/rename', request, { _extraSignParams: [request.noteId] })
