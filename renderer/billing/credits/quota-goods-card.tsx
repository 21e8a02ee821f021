import { Button } from 'kivo-design/button.tsx'
import type { BalanceType, QuotaDialogSource } from 'kivo-shared/account-enums.ts'
import { AC2025042103 } from 'kivo-shared/analytics/billing-events.ts'
import type { QuotaGoods } from 'kivo-shared/api/billing.ts'
import { useId } from 'react'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { assetUrl } from '../../lib/env.ts'
import { useNoteId } from '../../lib/navigation/navigation.tsx'
import { useSubscriptionStore } from '../plans/store.ts'
import { packOrderId, purchaseQuota } from './actions.ts'

const PICTURES = 6

interface QuotaGoodsCardProps {
  goods: QuotaGoods
  /** The position in the tab, from 0; the picture depends on it. */
  index: number
  balanceType: BalanceType
  source: QuotaDialogSource
}

export function QuotaGoodsCard({ goods, index, balanceType, source }: QuotaGoodsCardProps) {
  const { t } = useIntl()
  const id = useId()
  const noteId = useNoteId()
  const { goodsId, goodsName, title, subTitle, price } = goods
  const listPrice = listPriceOf(goods)
  const isWaiting = useSubscriptionStore((orders) => orders.isSubscribing)
  const isOrdering = useSubscriptionStore(
    (orders) => orders.subscribingGoodsId === packOrderId(goods),
  )

  function buy() {
    AC2025042103(balanceType, goodsName, String(goodsId), source)
    void purchaseQuota(goods, { balanceType, noteId, source })
  }

  return (
    <li className="flex flex-col overflow-hidden rounded-2xl border bg-surface">
      <div
        className="flex h-35 items-center justify-center bg-brand bg-cover bg-center px-5"
        style={{
          backgroundImage: `url(${assetUrl(`images/quota-card-${(index % PICTURES) + 1}.jpg`)})`,
        }}
      >
        <h3
          id={id}
          className="text-center type-title-28-700 text-balance text-white [text-shadow:0_0_1px_var(--color-navy),0_0_20px_rgb(11_31_91/0.5)]"
        >
          {title}
        </h3>
      </div>
      <div className="flex flex-1 flex-col gap-4 p-5">
        <p className="flex-1 type-body-16 text-ink-muted">{subTitle}</p>
        <p className="flex items-baseline gap-2 tabular-nums">
          <span className="type-title-28-700">${price}</span>
          {listPrice && <s className="type-body-16 text-ink-muted">${listPrice}</s>}
        </p>
        <Button
          aria-describedby={id}
          className="w-full"
          loading={isOrdering}
          disabled={isWaiting}
          onClick={buy}
        >
          {t('kivo_dashboard_0_1_0_purchase')}
        </Button>
      </div>
    </li>
  )
}

/** The price without the discount, if there is one. With a `discountRate` of 80, the buyer pays 80% of it. */
function listPriceOf({ price, discountRate }: QuotaGoods): string | undefined {
  const hasDiscount = discountRate > 0 && discountRate < 100
  return hasDiscount ? (price / (discountRate / 100)).toFixed(2) : undefined
}
