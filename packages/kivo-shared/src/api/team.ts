import type { SeatUserStatus } from '../account-enums.ts'
import type { OpaqueId } from './envelope.ts'

export interface TeamInfo {
  teamId: OpaqueId
  teamName: string
  teamSeatCount: number
  isOwner: boolean
}

export interface TeamSeat {
  seatId: OpaqueId
  email: string
  seatUserStatus: SeatUserStatus
  isSelf: boolean
  isOwner: boolean
}

export interface TeamWithSeats {
  teamId: OpaqueId
  teamName: string
  teamSeatCount: number
  teamSeats: readonly TeamSeat[]
}

export interface ModifyTeamNameRequest {
  teamName: string
}

export interface InviteTeamMembersRequest {
  email: string
}

export interface RemoveTeamMembersRequest {
  seatId: OpaqueId
}
