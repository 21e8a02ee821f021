import { FullScreenDialog } from 'kivo-components/full-screen-dialog.tsx'
import { PriceSource } from 'kivo-shared/account-enums.ts'
import { AC2026060802, AVS2026060801 } from 'kivo-shared/analytics/billing-events.ts'
import { useEffect } from 'react'
import type { DialogProps } from '../../../components/late-dialog.tsx'
import { useIntl } from '../../../i18n/i18n-provider.tsx'
import { fetchTeamPlan } from '../../plans/actions.ts'
import { useSubscriptionStore } from '../../plans/store.ts'
import { YearlyTabs } from '../../plans/yearly-tabs.tsx'
import { unlock } from './actions.ts'
import { AddSeatsPaymentDialog } from './add-seats-payment-dialog.tsx'
import { PricingCardAddSeats } from './pricing-card-add-seats.tsx'

/** Sells the owner more seats for the rest of the team's year. */
export function TeamAddSeatsDialog(props: DialogProps) {
  const { t } = useIntl()
  const teamPlan = useSubscriptionStore((plans) => plans.teamPlan)
  const title = t('kivo_dashboard_0_1_0_increase_seats')

  useEffect(() => {
    if (!props.open) return
    void fetchTeamPlan()
    AVS2026060801()
  }, [props.open])

  return (
    <>
      <FullScreenDialog
        a11yTitle={title}
        a11yDescription={title}
        title={title}
        titleClassName="mt-14"
        closeButtonProps={{
          'aria-label': t('kivo_dashboard_0_1_0_close_team_add_seats_dialog'),
          onClick: AC2026060802,
        }}
        {...props}
      >
        <div className="px-5 pt-8 pb-12 **:[[role=tab]]:uppercase">
          <YearlyTabs>
            {teamPlan && (
              <PricingCardAddSeats
                teamPlan={teamPlan}
                onUnlock={(seats) => void unlock(PriceSource.Privileges, seats)}
              />
            )}
          </YearlyTabs>
        </div>
      </FullScreenDialog>
      <AddSeatsPaymentDialog />
    </>
  )
}
