import type { NoteIdRequest } from 'kivo-shared/api/library.ts'
import type {
  FailShareEmailInfo,
  ShareEmailsRequest,
  ShareFileReply,
  ShareFileRequest,
  ShareNoteLinkReply,
} from 'kivo-shared/api/sharing.ts'
import { businessRequester } from '../requests/requesters.ts'

export const getShareNoteLink = (request: NoteIdRequest) =>
  businessRequester.post<ShareNoteLinkReply>('/api/share/note', request, { paywallGate: true })

export const shareNote = (request: ShareFileRequest) =>
  businessRequester.post<ShareFileReply>('/api/share/getShareFile', request, { paywallGate: true })

export const shareEmails = (request: ShareEmailsRequest) =>
  businessRequester.post<void>('/api/share/emails', request, { paywallGate: true })

/** The note whose last e-mails did not arrive. */
export const getFailShareEmailInfo = () =>
  businessRequester.get<FailShareEmailInfo | null>('/api/share/get-fail-share-email-info')

export const clearFailShareEmailInfo = () =>
  businessRequester.post<void>('/api/share/clear-fail-share-email-info')
