import { describeError } from 'kivo-shared/describe-error.ts'
import { useEffect } from 'react'
import { getBridge } from '../lib/bridge/get-bridge.ts'
import { fetchBalanceDetailData, fetchSubscribe, useUserStore } from '../stores/user-store.ts'
import { followPurchaseLink } from './hand-off/return-link.ts'

export const POLLING_INTERVAL = 30_000

/** Keeps plan and balance of whoever is signed in current, for as long as the workbench stands. */
export function SubscriptionEffect(): null {
  useEffect(() => {
    void refresh()
    const polling = setInterval(() => void refresh(), POLLING_INTERVAL)
    return () => clearInterval(polling)
  }, [])

  useEffect(() => getBridge().onDeepLink((link) => void followPurchaseLink(link)), [])
  return null
}

/** The balance follows once the plan is known; one that couldn't be fetched is asked for again. */
async function refresh(): Promise<void> {
  try {
    await fetchSubscribe()
    const { isSubscriptionInitialized, isBalanceDetailInitialized } = useUserStore.getState()
    if (isSubscriptionInitialized && !isBalanceDetailInitialized) await fetchBalanceDetailData()
  } catch (error) {
    console.error('[subscription] Plan and balance are not current:', describeError(error))
  }
}
