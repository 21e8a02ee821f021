import { FullScreenDialog } from 'kivo-components/full-screen-dialog.tsx'
import type { PriceSource, PricingAnchor } from 'kivo-shared/account-enums.ts'
import { AVS2025022702 } from 'kivo-shared/analytics/billing-events.ts'
import { useEffect } from 'react'
import type { DialogProps } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { fetchPlanList } from '../plans/actions.ts'
import { endOrder } from '../plans/order.ts'
import { usePlanArrival } from '../plans/use-plan-arrival.ts'
import { PricingTable } from './pricing-table.tsx'

interface PricingDialogProps extends DialogProps {
  source: PriceSource
  anchor?: PricingAnchor
  initialTeamSeatCount?: number
  onClose?: (source: PriceSource) => void
}

export function PricingDialog({
  open,
  onOpenChange,
  onClose,
  source,
  ...table
}: PricingDialogProps) {
  const { t } = useIntl()
  usePlanArrival({ open, onOpenChange })

  useEffect(() => {
    if (!open) return undefined
    void fetchPlanList()
    return endOrder
  }, [open])
  useEffect(() => {
    if (open) AVS2025022702(source)
  }, [open, source])

  return (
    <FullScreenDialog
      a11yTitle={t('kivo_fe_repo_pricing_title')}
      a11yDescription={t('kivo_fe_repo_pricing_kivo')}
      closeButtonProps={{ 'aria-label': t('kivo_fe_repo_close_pricing_dialog') }}
      open={open}
      onOpenChange={() => {
        onOpenChange(false)
        onClose?.(source)
      }}
    >
      <div className="px-5 pt-14 pb-12 md:px-20">
        <PricingTable source={source} {...table} />
      </div>
    </FullScreenDialog>
  )
}
