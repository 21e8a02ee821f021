import type { UserSubscribeInfo } from 'kivo-shared/api/billing.ts'
import {
  fetchBalanceDetailData,
  fetchSubscribe,
  resolveSubscriptionType,
  unsubscribe,
  useUserStore,
} from '../stores/user-store.ts'

/** All about the signed-in user. Views that need one field read it from the store. */
export function useUser() {
  const state = useUserStore()
  const { userSubscribeInfo } = state
  const subscriptionType = resolveSubscriptionType(userSubscribeInfo)
  return {
    ...state,
    subscriptionType,
    isSubscribed: subscriptionType !== null,
    subscribeExpireTime: subscribeExpireTime(userSubscribeInfo),
    fetchSubscribe,
    unsubscribe,
    fetchBalanceDetail: fetchBalanceDetailData,
  }
}

/** When the plan that counts ends, in milliseconds since 1970. */
function subscribeExpireTime(info: UserSubscribeInfo): number {
  switch (resolveSubscriptionType(info)) {
    case 'team':
      return info.teamSubscribe?.expireTime ?? 0
    case 'kivo':
      return info.kivoSubscribe?.expireTime ?? 0
    case 'personal':
    case null:
      return info.expireTime
  }
}
