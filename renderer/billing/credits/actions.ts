import type { BalanceType, QuotaDialogSource } from 'kivo-shared/account-enums.ts'
import { getOrderAttribution } from 'kivo-shared/analytics/attribution.ts'
import type { QuotaGoods } from 'kivo-shared/api/billing.ts'
import { describeError } from 'kivo-shared/describe-error.ts'
import { ssQuotaBoost, ssQuotaInfo } from 'kivo-shared/storage.ts'
import * as billing from '../../lib/calls/billing.ts'
import { env } from '../../lib/env.ts'
import { outsideAddress } from '../../lib/navigation/outside-address.ts'
import { ssDesktopSubscribeReturn } from '../../lib/requests/subscribe-return.ts'
import { useQuotaStore } from './store.ts'

const { getState, setState } = useQuotaStore

export async function fetchQuotaList(): Promise<void> {
  if (getState().isFetchingQuotaList) return
  setState({ isFetchingQuotaList: true })
  try {
    const { purchaseGoodsList, purchaseGoodsTabs } = await billing.getQuotaList()
    setState({ quotaGoodsList: purchaseGoodsList, quotaGoodsTabList: purchaseGoodsTabs })
  } catch (error) {
    console.error('Failed to fetch plan list:', describeError(error))
    throw error
  } finally {
    setState({ isFetchingQuotaList: false })
  }
}

interface Purchase {
  /** The kind of quota that the buyer was looking at. */
  balanceType: BalanceType
  /** The note on whose page it began. */
  noteId: string | undefined
  source: QuotaDialogSource
}

/** Orders a pack; the window goes to the page where it is paid, and from there back to this one. */
export async function purchaseQuota(
  { goodsId }: QuotaGoods,
  { balanceType, noteId, source }: Purchase,
): Promise<void> {
  if (getState().isPurchasingQuota || !goodsId) return
  setState({ isPurchasingQuota: true })
  try {
    const reportInfo = {
      limitSource: String(balanceType),
      source,
      ...(await getOrderAttribution()),
    }
    const { approveUrl } = await billing.purchaseQuota({ goodsId, ...returnPaths(), reportInfo })
    const payment = outsideAddress(approveUrl)
    ssQuotaBoost.set('true')
    if (noteId) ssQuotaInfo.set({ noteId })
    location.assign(payment)
  } finally {
    setState({ isPurchasingQuota: false })
  }
}

/** Who came from the desktop goes back there; everybody else to the page that they were on. */
function returnPaths() {
  const { pathname } = location
  if (!ssDesktopSubscribeReturn.get()) {
    return { successUri: `${pathname}?success=true`, cancelUri: pathname }
  }
  const workbench = new URL(env.webWorkbenchUrl).pathname.replace(/\/+$/, '')
  return { successUri: '/subscribe/return', cancelUri: `${workbench}/?cancel=true` }
}
