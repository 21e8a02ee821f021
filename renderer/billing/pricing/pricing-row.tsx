import { cn } from 'kivo-design/cn.ts'
import type { PriceSource } from 'kivo-shared/account-enums.ts'
import { useState } from 'react'
import { useSubscriptionStore } from '../plans/store.ts'
import { PricingCard } from './pricing-card.tsx'
import { PricingHeading } from './pricing-heading.tsx'

interface PricingRowProps {
  source: PriceSource
  /** In a narrow window the cards keep their width instead of filling the window. */
  isCentred: boolean
}

/** All plans side by side. */
export function PricingRow({ source, isCentred }: PricingRowProps) {
  const goodsList = useSubscriptionStore((plans) => plans.goodsList)
  const [chosenId, setChosenId] = useState<string>()
  const selected =
    goodsList.find(({ goodsId }) => goodsId === chosenId) ??
    goodsList.find((goods) => goods.selected)

  return (
    <>
      <PricingHeading goods={selected} />
      <div
        className={cn(
          'flex flex-col justify-center gap-5 md:flex-row md:flex-wrap',
          isCentred && 'max-md:items-center',
        )}
      >
        {goodsList.map((goods) => (
          <PricingCard
            key={goods.goodsId}
            isRaised
            goods={goods}
            isSelected={goods === selected}
            onSelect={() => setChosenId(goods.goodsId)}
            source={source}
            className={cn('md:max-w-75 md:min-w-60 md:flex-1', isCentred && 'w-full max-w-90')}
          />
        ))}
      </div>
    </>
  )
}
