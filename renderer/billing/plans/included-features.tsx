import type { PlanFeatureGroup } from 'kivo-shared/api/billing.ts'
import { ServiceMarkup } from '../../components/service-markup.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'

interface IncludedFeaturesProps {
  features: PlanFeatureGroup['lineFeatures']
}

export function IncludedFeatures({ features }: IncludedFeaturesProps) {
  const { t } = useIntl()
  return (
    <>
      <p className="type-caption-14 text-ink-muted">{t('kivo_fe_repo_included')}</p>
      <ul className="mt-3 flex flex-col gap-2.5 type-body-14">
        {features.map(({ iconUrl, text }, index) => (
          <li key={index} className="flex gap-2">
            <img src={iconUrl} alt="" className="mt-[3px] size-3 shrink-0" />
            <span className="min-w-0 text-pretty">
              <ServiceMarkup>{text}</ServiceMarkup>
            </span>
          </li>
        ))}
      </ul>
    </>
  )
}
