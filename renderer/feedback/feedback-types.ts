import { FeedbackType } from 'kivo-shared/account-enums.ts'
import type { AppIntl } from '../i18n/i18n-provider.tsx'

/** The topics of a feedback message, in the order in which they are offered. */
export const getFeedbackTypes = ({ t }: Pick<AppIntl, 't'>) => [
  { value: FeedbackType.FunctionConsultation, label: t('kivo_dashboard_0_1_0_feedback_feature') },
  { value: FeedbackType.FunctionSuggestion, label: t('kivo_dashboard_0_1_0_feedback_function') },
  { value: FeedbackType.BugFeedback, label: t('kivo_dashboard_0_1_0_feedback_bug') },
  { value: FeedbackType.PackageConsultation, label: t('kivo_dashboard_0_1_0_feedback_plan') },
  { value: FeedbackType.Subscription, label: t('kivo_dashboard_0_1_0_feedback_subscription') },
]
