import { FullScreenDialog } from 'kivo-components/full-screen-dialog.tsx'
import type { PriceSource } from 'kivo-shared/account-enums.ts'
import { AC2026060803, AC2026060804, AVS2026060803 } from 'kivo-shared/analytics/billing-events.ts'
import { useEffect } from 'react'
import type { DialogProps } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { fetchTeamPlan } from '../plans/actions.ts'
import { useSubscriptionStore } from '../plans/store.ts'
import { YearlyTabs } from '../plans/yearly-tabs.tsx'
import { TeamCard } from './team-card.tsx'

interface TeamRenewalDialogProps extends DialogProps {
  /** What made the owner think of it. */
  source: PriceSource
}

/** Sells an owner the team plan again once it has ended. */
export function TeamRenewalDialog({ source, ...props }: TeamRenewalDialogProps) {
  const { t } = useIntl()
  const teamPlan = useSubscriptionStore((plans) => plans.teamPlan)
  const title = t('kivo_fe_repo_payment_expired')

  useEffect(() => {
    if (!props.open) return
    void fetchTeamPlan()
    AVS2026060803()
  }, [props.open])

  return (
    <FullScreenDialog
      a11yTitle={title}
      a11yDescription={title}
      title={title}
      titleClassName="mt-14"
      closeButtonProps={{
        'aria-label': t('kivo_fe_repo_close_team_plan_renewal_dialog'),
        onClick: AC2026060804,
      }}
      {...props}
    >
      <div className="px-5 pt-8 pb-12">
        <YearlyTabs>
          {teamPlan && (
            <TeamCard
              isSelected
              teamPlan={teamPlan}
              source={source}
              onUnlock={AC2026060803}
              className="w-full max-w-100"
            />
          )}
        </YearlyTabs>
      </div>
    </FullScreenDialog>
  )
}
