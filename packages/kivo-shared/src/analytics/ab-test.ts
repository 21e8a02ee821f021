import { getCookie } from '../cookie.ts'

/** What is shown in several ways, to find the best one; a cookie keeps a visitor's group. */
export const AB_SCENES = {
  retentionDialogStyle: { cookieName: 'retention_dialog_style_group', groups: ['A', 'B'] },
} as const

export const getABGroup = (cookieName: string): string | undefined =>
  getCookie(cookieName) || undefined

/** How reports name a visitor's group. */
export function getAbTestReportValue(cookieName: string): string {
  const group = getABGroup(cookieName)
  return group ? `${cookieName}_${group}` : 'unknown'
}
