import type { UserSubscribeInfo } from 'kivo-shared/api/billing.ts'
import {
  isPlanKnown,
  resolveSubscriptionType,
  useUserStore,
  type SubscriptionType,
  type UserState,
} from '../stores/user-store.ts'

export interface User extends UserState {
  subscriptionType: SubscriptionType
  isSubscribed: boolean
  /** The service has said so. Until then a plan is unknown. */
  hasNoPlan: boolean
  /** The user belongs to a team that has no plan any more. */
  isTeamPlanExpired: boolean
  /** When the plan that counts ends, in milliseconds since 1970. */
  subscribeExpireTime: number
}

/** What a view needs of the signed-in user, plan included: `useUser((user) => user.isSubscribed)`. */
export function useUser<Picked>(pick: (user: User) => Picked): Picked {
  return useUserStore((state) => pick(withPlan(state)))
}

/** The user with what follows from the plan. */
export function withPlan(state: UserState): User {
  const subscriptionType = resolveSubscriptionType(state.userSubscribeInfo)
  return {
    ...state,
    subscriptionType,
    isSubscribed: subscriptionType !== null,
    hasNoPlan: isPlanKnown(state) && subscriptionType === null,
    isTeamPlanExpired:
      isPlanKnown(state) &&
      state.teamInfo !== null &&
      !state.isTeamOld &&
      subscriptionType !== 'team',
    subscribeExpireTime: expireTimeOf(state.userSubscribeInfo, subscriptionType),
  }
}

function expireTimeOf(info: UserSubscribeInfo, type: SubscriptionType): number {
  switch (type) {
    case 'team':
      return info.teamSubscribe?.expireTime ?? 0
    case 'kivo':
      return info.kivoSubscribe?.expireTime ?? 0
    case 'personal':
    case null:
      return info.expireTime
  }
}
