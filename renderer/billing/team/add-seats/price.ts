import type { TeamPlanConfig } from 'kivo-shared/api/billing.ts'
import { calculateTieredPrice } from '../../plans/seat-prices.ts'

type Terms = Pick<TeamPlanConfig, 'pricing' | 'currentTurn' | 'totalTurn'>

/** What further seats cost until the team's plan ends; the turn that runs counts in full. */
export function priceAddedSeats(
  { pricing, currentTurn, totalTurn }: Terms,
  seatCount: number,
  added: number,
): number {
  const yearly =
    calculateTieredPrice(seatCount + added, pricing) - calculateTieredPrice(seatCount, pricing)
  return totalTurn ? (Math.max(0, totalTurn - currentTurn + 1) / totalTurn) * yearly : yearly
}
