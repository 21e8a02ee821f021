import { act, cleanup, render, screen } from '@testing-library/react'
import type { UserSubscribeInfo } from 'kivo-shared/api/billing.ts'
import type { TeamInfo } from 'kivo-shared/api/team.ts'
import { afterEach, expect, test, vi } from 'vitest'
import { awaitPaidPlan } from '../../billing/paid-plan.ts'
import { SubscriptionEffect } from '../../billing/subscription-effect.ts'
import { I18nProvider } from '../../i18n/i18n-provider.tsx'
import type { AllMessages } from '../../i18n/message-key.ts'
import { setTranslator } from '../../i18n/translate.ts'
import { userSubscribeStatus } from '../../lib/calls/billing.ts'
import { getTeamInfo } from '../../lib/calls/team.ts'
import { useUserStore } from '../../stores/user-store.ts'
import { PlanCard } from './plan-card.tsx'

vi.mock('../../lib/calls/billing.ts')
vi.mock('../../lib/calls/team.ts')

const none = { status: false }
const team = { isOwner: true } as TeamInfo
afterEach(cleanup)

test.each([
  ['a plan', null, { status: true }],
  ['a team’s plan', team, { status: true, teamSubscribe: { expireTime: 1 } }],
])(
  'whoever has paid for %s is only offered it again when it has ended',
  async (_, teamInfo, paid) => {
    vi.useFakeTimers()
    setTranslator((key) => key)
    useUserStore.setState({ ...useUserStore.getInitialState(), teamInfo })
    vi.mocked(getTeamInfo).mockResolvedValue(teamInfo)
    const learn = async (plan: object) => {
      vi.mocked(userSubscribeStatus).mockResolvedValue(plan as UserSubscribeInfo)
      await act(() => vi.advanceTimersByTimeAsync(60_000))
    }
    render(
      <I18nProvider locale="en" messages={{} as AllMessages}>
        <SubscriptionEffect />
        <PlanCard />
      </I18nProvider>,
    )
    await learn(none)
    expect(screen.queryByRole('button')).toBeTruthy()

    void awaitPaidPlan()
    // The service may learn of the payment much later.
    await learn(none)
    expect(screen.queryByRole('button')).toBeNull()
    await learn(paid)
    expect(screen.queryByRole('button')).toBeNull()
    await learn(none)
    expect(screen.queryByRole('button')).toBeTruthy()
  },
)
