import { SeatUserStatus } from 'kivo-shared/account-enums.ts'
import type {
  InviteTeamMembersRequest,
  ModifyTeamNameRequest,
  RemoveTeamMembersRequest,
  TeamInfo,
  TeamWithSeats,
} from 'kivo-shared/api/team.ts'
import { TeamSettingsRCode } from 'kivo-shared/result-codes.ts'
import type { Account, Accounts, Team } from './accounts.ts'
import type { Calls } from './calls.ts'
import { filledText, opaqueId, text } from './fields.ts'
import { Refusal } from './refusal.ts'

const NAME_MAX_LENGTH = 20

export function addTeamCalls(calls: Calls, accounts: Accounts) {
  calls.get('/api/team/info', null, ({ account }): TeamInfo | null => {
    const { team } = account
    if (!team) return null
    const { teamId, teamName, seatCount, owner } = team
    return { teamId, teamName, teamSeatCount: seatCount, isOwner: owner === account.user.email }
  })

  calls.get('/api/team/seats', null, ({ account }) => seatsOf(account, teamOf(account)))

  calls.post<ModifyTeamNameRequest>(
    '/api/team/modifyName',
    { teamName: text },
    ({ fields: { teamName }, account }) => {
      const team = ownTeam(account)
      if (!teamName.trim() || teamName.length > NAME_MAX_LENGTH) {
        throw new Refusal(TeamSettingsRCode.InvalidParam, 'This name can’t be used')
      }
      team.teamName = teamName
      return seatsOf(account, team)
    },
  )

  calls.post<InviteTeamMembersRequest>(
    '/api/team/inviteMembers',
    { email: filledText },
    ({ fields: { email }, account }) => {
      const team = ownTeam(account)
      const invitee = accounts.find(email)
      const refusal = refusalOf(team, email, invitee)
      if (refusal !== undefined) throw new Refusal(refusal, 'This person can’t be invited')
      team.members.push(email)
      if (invitee) {
        invitee.team = team
        coverByTeam(invitee, account.subscription.teamSubscribe?.expireTime ?? 0)
      }
      return seatsOf(account, team)
    },
  )

  calls.post<RemoveTeamMembersRequest>(
    '/api/team/removeMembers',
    { seatId: opaqueId },
    ({ fields: { seatId }, account }) => {
      const team = ownTeam(account)
      if (seatId === team.owner) throw new Refusal(TeamSettingsRCode.OwnerCantLeave, 'Owners stay')
      if (!team.members.includes(String(seatId))) {
        throw new Refusal(TeamSettingsRCode.InvalidParam, 'No such member')
      }
      team.members = team.members.filter((email) => email !== seatId)
      const removed = accounts.find(String(seatId))
      if (removed) {
        removed.team = undefined
        removed.subscription = { ...removed.subscription, status: false, teamSubscribe: undefined }
      }
      return seatsOf(account, team)
    },
  )

  function seatStatusOf(email: string): SeatUserStatus {
    if (accounts.isClosed(email)) return SeatUserStatus.accountClosed
    return accounts.find(email) ? SeatUserStatus.Normal : SeatUserStatus.Unregistered
  }

  function seatsOf({ user }: Account, { teamId, teamName, seatCount, members, owner }: Team) {
    return {
      teamId,
      teamName,
      teamSeatCount: seatCount,
      teamSeats: members.map((email) => ({
        seatId: email,
        email,
        seatUserStatus: seatStatusOf(email),
        isSelf: email === user.email,
        isOwner: email === owner,
      })),
    } satisfies TeamWithSeats
  }
}

export function foundTeam({ user }: Account, seatCount: number): Team {
  return {
    teamId: user.userId,
    teamName: 'My team',
    seatCount,
    owner: user.email,
    members: [user.email],
  }
}

export function coverByTeam({ subscription }: Account, expireTime: number) {
  Object.assign(subscription, {
    status: true,
    isEverSubscribed: true,
    teamSubscribe: { expireTime },
    cancelAt: null,
  })
}

function refusalOf(team: Team, email: string, invitee?: Account): TeamSettingsRCode | undefined {
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) return TeamSettingsRCode.InvalidParam
  if (team.members.includes(email)) return TeamSettingsRCode.DuplicateInvite
  if (invitee?.team) return TeamSettingsRCode.AlreadyInAnotherTeam
  if (invitee?.subscription.status) return TeamSettingsRCode.HasPersonalSubscription
  return team.members.length >= team.seatCount ? TeamSettingsRCode.ExceedSeatLimit : undefined
}

function teamOf({ team }: Account): Team {
  if (!team) throw new Refusal(TeamSettingsRCode.TeamNotFound, 'No team')
  return team
}

function ownTeam(account: Account): Team {
  const team = teamOf(account)
  if (team.owner === account.user.email) return team
  throw new Refusal(TeamSettingsRCode.PermissionDenied, 'Only the owner can do this')
}
