import type { AppIntl } from '../../i18n/i18n-provider.tsx'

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
  {
    key: 'Smart Mode',
    value: 'smart',
    name: 'kivo_dashboard_0_1_0_smart_mode',
    description: 'kivo_dashboard_0_1_0_smart_mode_desc',
  },
  {
    key: 'Neat Mode',
    value: 'neat',
    name: 'kivo_dashboard_0_1_0_neat_mode',
    description: 'kivo_dashboard_0_1_0_neat_mode_desc',
  },
  {
    key: 'General meeting',
    value: 'meeting_general',
    name: 'kivo_dashboard_0_1_0_meeting_general',
    description: 'kivo_dashboard_0_1_0_meeting_general_desc',
  },
  {
    key: 'Brainstorming session',
    value: 'meeting_brainstorm',
    name: 'kivo_dashboard_0_1_0_meeting_brainstorm',
    description: 'kivo_dashboard_0_1_0_meeting_brainstorm_desc',
  },
  {
    key: 'Decision-making meeting',
    value: 'meeting_decision',
    name: 'kivo_dashboard_0_1_0_meeting_decision',
    description: 'kivo_dashboard_0_1_0_meeting_decision_desc',
  },
  {
    key: 'Problem solving meeting',
    value: 'meeting_problem',
    name: 'kivo_dashboard_0_1_0_meeting_problem',
    description: 'kivo_dashboard_0_1_0_meeting_problem_desc',
  },
  {
    key: 'Retrospective meeting',
    value: 'meeting_retro',
    name: 'kivo_dashboard_0_1_0_meeting_retro',
    description: 'kivo_dashboard_0_1_0_meeting_retro_desc',
  },
  {
    key: 'Project planning meeting',
    value: 'meeting_planning',
    name: 'kivo_dashboard_0_1_0_meeting_planning',
    description: 'kivo_dashboard_0_1_0_meeting_planning_desc',
  },
  {
    key: 'Check-in meeting',
    value: 'meeting_checkin',
    name: 'kivo_dashboard_0_1_0_meeting_checkin',
    description: 'kivo_dashboard_0_1_0_meeting_checkin_desc',
  },
] as const

export const getSummaryTypes = (t: AppIntl['t']): readonly SummaryMode[] =>
  modes.map((mode) => ({ ...mode, name: t(mode.name), description: t(mode.description) }))

/** The mode of a summary; the first one for a summary whose mode is not known. */
export const summaryTypeOf = (summaryType?: string): string =>
  (modes.find(({ value }) => value === summaryType) ?? modes[0]).value
