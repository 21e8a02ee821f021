import type {
  CareerRequest,
  CurrentUserReply,
  FeedbackRequest,
  InviteCodeRequest,
  LatestDesktopDownload,
  NewcomerCheckReply,
  NewcomerCheckRequest,
  NewcomerCompleteRequest,
} from 'kivo-shared/api/account.ts'
import {
  userRequester,
  businessRequester,
  noLoggedRequester,
  type ApiRequestOptions,
} from '../requests/requesters.ts'

export const getCurrentUser = (options?: ApiRequestOptions) =>
  userRequester.get<CurrentUserReply>('/api/auth/getCurrentUser', options)

export const logout = (options?: ApiRequestOptions) =>
  businessRequester.post<void>('/api/auth/logout', undefined, options)

export const deleteAccount = () => businessRequester.post<void>('/api/auth/deleteAccount')

export const feedback = (request: FeedbackRequest) =>
  businessRequester.post<void>('/api/user/feedback/submit', request, {
    _extraSignParams: [request.contact, request.content, request.scene],
    headers: { country: '' },
  })

export const reportCareer = (request: CareerRequest) =>
  businessRequester.post<void>('/api/user/questionnaire/report', request, {
    disableNetworkErrorToast: true,
  })

export const bindInviteCode = (request: InviteCodeRequest) =>
  businessRequester.post<void>('/api/user/invite/bind', request)

/** Whether the user has seen the introductions named in `scenes`. */
export const checkNewcomer = (request: NewcomerCheckRequest) =>
  businessRequester.post<NewcomerCheckReply>('/api/user/newcomer/check', request)

export const completeNewcomer = (request: NewcomerCompleteRequest) =>
  businessRequester.post<void>('/api/user/newcomer/complete', request)

export const getLatestDesktopDownload = () =>
  noLoggedRequester.get<LatestDesktopDownload>('/api/desktop/release/getLatestDownload', {
    disableNetworkErrorToast: true,
  })
