import type {
  InviteTeamMembersRequest,
  ModifyTeamNameRequest,
  RemoveTeamMembersRequest,
  TeamInfo,
  TeamWithSeats,
} from 'kivo-shared/api/team.ts'
import { businessRequester, type ApiRequestOptions } from '../requests/requesters.ts'

/** None without a team. */
export const getTeamInfo = (options?: ApiRequestOptions) =>
  businessRequester.get<TeamInfo | null>('/api/team/info', options)

export const getTeamSeats = (options?: ApiRequestOptions) =>
  businessRequester.get<TeamWithSeats>('/api/team/seats', options)

export const modifyTeamName = (request: ModifyTeamNameRequest) =>
  businessRequester.post<TeamWithSeats>('/api/team/modifyName', request)

export const inviteTeamMembers = (request: InviteTeamMembersRequest) =>
  businessRequester.post<TeamWithSeats>('/api/team/inviteMembers', request)

export const removeTeamMembers = (request: RemoveTeamMembersRequest) =>
  businessRequester.post<TeamWithSeats>('/api/team/removeMembers', request)
