import type { SearchReply, SearchRequest } from 'kivo-shared/api/search.ts'
import { businessRequester } from '../requests/requesters.ts'

export const apiSearchQuery = (request: SearchRequest, signal: AbortSignal) =>
  businessRequester.post<SearchReply>('/api/search/query', request, {
    signal,
    disableNetworkErrorToast: true,
  })
