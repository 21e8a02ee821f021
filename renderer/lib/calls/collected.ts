import type {
  CollectIdRequest,
  CollectNoteReply,
  CollectedNoteDetail,
  ShareUrlRequest,
} from 'kivo-shared/api/collected.ts'
import type { NoteIdRequest } from 'kivo-shared/api/library.ts'
import { businessRequester } from '../requests/requesters.ts'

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
