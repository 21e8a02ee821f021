import { AC2025022711 } from 'kivo-shared/analytics/billing-events.ts'
import type { PriceSource } from 'kivo-shared/account-enums.ts'
import type { PlanGoods } from 'kivo-shared/api/billing.ts'
import { cn } from 'kivo-design/cn.ts'
import { withoutMarkup } from '../../components/service-markup.tsx'
import { subscribe } from '../plans/actions.ts'
import { IncludedFeatures } from '../plans/included-features.tsx'
import { OrderButton } from '../plans/order-button.tsx'
import { PriceCard } from '../plans/price-card.tsx'
import { useSubscriptionStore } from '../plans/store.ts'

interface PricingCardProps {
  goods: PlanGoods
  isSelected: boolean
  onSelect: () => void
  source: PriceSource
  /** Stands out more when selected. */
  isRaised?: boolean
  className?: string
}

/** A plan for one person. */
export function PricingCard({
  goods: { goodsId, featureGroupId, uiConfig },
  isSelected,
  onSelect,
  source,
  isRaised,
  className,
}: PricingCardProps) {
  const planId = useSubscriptionStore((plans) => plans.planId)
  const features = useSubscriptionStore((plans) =>
    plans.featureGroups.find((group) => group.featureGroupId === featureGroupId),
  )

  function order() {
    onSelect()
    AC2025022711(source, goodsId)
    void subscribe(planId, goodsId, source)
  }

  return (
    <PriceCard
      texts={uiConfig}
      isSelected={isSelected}
      onSelect={onSelect}
      className={cn(isRaised && isSelected && 'shadow-float ring-3', className)}
    >
      <OrderButton
        goodsId={goodsId}
        variant={isSelected ? (isRaised ? 'brand' : 'primary') : 'main'}
        aria-label={`Subscribe to ${withoutMarkup(uiConfig.goodsTitle)}`}
        className="my-6"
        onClick={order}
      >
        {uiConfig.buttonText}
      </OrderButton>
      <IncludedFeatures features={features?.lineFeatures ?? []} />
    </PriceCard>
  )
}
