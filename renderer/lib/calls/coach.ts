import type { CleanChatRequest, StreamChatRequest } from 'kivo-shared/api/coach.ts'
import { env } from '../env.ts'
import { sseRequester, type EventStreamHandling } from '../requests/event-stream.ts'
import { getHeaders } from '../requests/headers.ts'
import { businessRequester } from '../requests/requesters.ts'

/** Asks the coach; the answer arrives in events and resolves at its end. */
export const streamChat = async (request: StreamChatRequest, handling: EventStreamHandling) => {
  const headers = await getHeaders([request.noteId, request.userContent])
  return sseRequester(`${env.apiBaseUrl}/api/chat/stream/chat`, request, headers, handling)
}

export const cleanChat = (request: CleanChatRequest) =>
  businessRequester.post<void>('/api/chat/clean/chat', request, {
    _extraSignParams: [request.noteId],
  })
