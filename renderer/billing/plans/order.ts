import type { MessageKey } from '../../i18n/message-key.ts'
import { tellFailure } from '../../lib/tell-failure.ts'
import { useSubscriptionStore } from './store.ts'

const { getState, setState } = useSubscriptionStore

/** Counts what has begun and ended, so that an order knows whether it is still the one that is wanted. */
let turn = 0

/** One order at a time, of whatever kind. It gives nothing when it failed or has been given up. */
export async function placeOrder<Reply>(
  goodsId: string,
  failure: MessageKey,
  order: () => Promise<Reply>,
): Promise<Reply | undefined> {
  if (getState().isSubscribing) return undefined
  setState({ isSubscribing: true, subscribingGoodsId: goodsId })
  const own = (turn += 1)
  const isWanted = () => own === turn
  try {
    const reply = await order()
    return isWanted() ? reply : undefined
  } catch (error) {
    if (isWanted()) tellFailure(error, '[billing] The order failed', { failed: failure })
    return undefined
  } finally {
    if (isWanted()) endOrder()
  }
}

/** For whoever closes what is on sale: what is being ordered isn't wanted any more. */
export function endOrder(): void {
  turn += 1
  setState({ isSubscribing: false, subscribingGoodsId: '' })
}
