import type { PriceSource } from 'kivo-shared/account-enums.ts'
import { AC2026060803, AC2026060804, AVS2026060803 } from 'kivo-shared/analytics/billing-events.ts'
import type { DialogProps } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { TeamSaleDialog } from '../plans/team-sale-dialog.tsx'
import { usePlanArrival } from '../plans/use-plan-arrival.ts'
import { PricingCardTeam } from './pricing-card-team.tsx'

interface TeamRenewalDialogProps extends DialogProps {
  source: PriceSource
}

/** Sells an owner the team plan again once it has ended. */
export function TeamRenewalDialog({ source, ...props }: TeamRenewalDialogProps) {
  const { t } = useIntl()
  usePlanArrival(props, { isForTeam: true })
  return (
    <TeamSaleDialog
      title={t('kivo_fe_repo_payment_expired')}
      closeLabel={t('kivo_fe_repo_close_team_plan_renewal_dialog')}
      onView={AVS2026060803}
      onClose={AC2026060804}
      {...props}
    >
      {(teamPlan) => (
        <PricingCardTeam
          isSelected
          teamPlan={teamPlan}
          source={source}
          onUnlock={AC2026060803}
          className="w-full max-w-100"
        />
      )}
    </TeamSaleDialog>
  )
}
