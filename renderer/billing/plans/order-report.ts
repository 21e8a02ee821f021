import type { PriceSource } from 'kivo-shared/account-enums.ts'
import { browserType, osType } from 'kivo-shared/analytics/adapter.ts'
import { getOrderAttribution } from 'kivo-shared/analytics/attribution.ts'
import { getBrowser, getFromPageName, getOS } from 'kivo-shared/analytics/visitor.ts'
import type { OrderReport } from 'kivo-shared/api/billing.ts'
import { lsLoginWay } from 'kivo-shared/storage.ts'

export async function buildOrderReport(source: PriceSource): Promise<OrderReport> {
  const attribution = await getOrderAttribution()
  return {
    pageSource: source,
    ...attribution,
    loginType: Number(lsLoginWay.get() ?? 0),
    landingPageSource: getFromPageName(),
    os: osType(getOS()),
    browser: browserType(getBrowser()),
  }
}
