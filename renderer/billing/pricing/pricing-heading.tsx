import type { PlanGoods } from 'kivo-shared/api/billing.ts'
import { useSubscriptionStore } from '../plans/store.ts'

/** What the selected plan gives, in a few words of the service. */
export function PricingHeading({ goods }: { goods?: PlanGoods }) {
  const title = useSubscriptionStore(
    (plans) =>
      plans.featureGroups.find((group) => group.featureGroupId === goods?.featureGroupId)
        ?.featureTitle,
  )
  if (!title) return null
  return (
    <h2 className="mx-auto mb-8 max-w-200 text-center type-display-36 text-balance text-navy hyphens-long md:mb-10 md:type-display-56">
      {title}
    </h2>
  )
}
