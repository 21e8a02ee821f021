import type { AppIntl } from '../../i18n/i18n-provider.tsx'
import type { MessageKey } from '../../i18n/message-key.ts'

/** A form in which the AI can write a summary. */
export interface SummaryMode {
  /** For analytics. */
  key: string
  /** For the service. */
  value: string
  name: string
  description: string
}

const modes = [
  ['Smart Mode', 'smart', 'smart_mode'],
  ['Neat Mode', 'neat', 'neat_mode'],
  ['General meeting', 'meeting_general', 'meeting_general'],
  ['Brainstorming session', 'meeting_brainstorm', 'meeting_brainstorm'],
  ['Decision-making meeting', 'meeting_decision', 'meeting_decision'],
  ['Problem solving meeting', 'meeting_problem', 'meeting_problem'],
  ['Retrospective meeting', 'meeting_retro', 'meeting_retro'],
  ['Project planning meeting', 'meeting_planning', 'meeting_planning'],
  ['Check-in meeting', 'meeting_checkin', 'meeting_checkin'],
] as const

export const getSummaryTypes = (t: AppIntl['t']): readonly SummaryMode[] =>
  modes.map(([key, value, text]) => {
    const name = `kivo_dashboard_0_1_0_${text}` satisfies MessageKey
    return { key, value, name: t(name), description: t(`${name}_desc`) }
  })

/** The mode of a summary; the first one for a summary whose mode is not known. */
export const summaryTypeOf = (summaryType?: string): string =>
  (modes.find(([, value]) => value === summaryType) ?? modes[0])[1]
