import type { PlanFeatureGroup } from 'kivo-shared/api/billing.ts'
import type { Translator } from '../../i18n/translate.ts'
import { env } from '../../lib/env.ts'

const TEAM_PRIVILEGE_KEYS = [
  'kivo_fe_repo_team_privilege_1',
  'kivo_fe_repo_team_privilege_2',
  'kivo_fe_repo_team_privilege_3',
  'kivo_fe_repo_team_privilege_4',
  'kivo_fe_repo_team_privilege_5',
  'kivo_fe_repo_team_privilege_6',
  'kivo_fe_repo_team_privilege_7',
  'kivo_fe_repo_team_privilege_8',
  'kivo_fe_repo_team_privilege_9',
  'kivo_fe_repo_team_privilege_10',
  'kivo_fe_repo_team_privilege_11',
] as const

/** How many of the privileges, from the first on, come only with a team plan. */
const TEAM_ONLY_COUNT = 5

/** The texts contain markup, so they need a `ServiceMarkup` around them. */
export const buildTeamFeatures = (t: Translator): PlanFeatureGroup['lineFeatures'] =>
  TEAM_PRIVILEGE_KEYS.map((key, index) => ({
    iconUrl: `${env.mainSiteUrl}/resource/img/icon_${index < TEAM_ONLY_COUNT ? 1 : 2}.png`,
    text: t(key),
  }))
