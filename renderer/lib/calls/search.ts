import type {
  SearchFolderData,
  SearchHit,
  SearchNoteData,
  SearchReply,
  SearchRequest,
} from 'kivo-shared/api/search.ts'
import { SearchResultType } from 'kivo-shared/note-enums.ts'
import { businessRequester } from '../requests/requesters.ts'
import { list, neededText, record, text, type Reader } from './readers.ts'

type FolderHit = Extract<SearchHit, { type: typeof SearchResultType.Folder }>

const readNoteHit = record<Exclude<SearchHit, FolderHit>>({
  data: record<SearchNoteData>({ noteId: neededText, title: text }),
})
const readFolderHit = record<FolderHit>({
  data: record<SearchFolderData>({ folderId: neededText, title: text }),
})
const readHit: Reader<SearchHit> = (piece) =>
  (piece as SearchHit | null)?.type === SearchResultType.Folder
    ? readFolderHit(piece)
    : readNoteHit(piece)
const readHits = record<SearchReply>({ items: list(readHit) })

export const apiSearchQuery = (request: SearchRequest, signal: AbortSignal) =>
  businessRequester
    .post('/api/search/query', request, { signal, disableNetworkErrorToast: true })
    .then(readHits)
