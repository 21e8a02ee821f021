import { AC2025022717 } from 'kivo-shared/analytics/workbench-events.ts'
import type { MenuRow } from '../../components/menu-rows.tsx'
import { openTutorial } from '../../library/tutorial.ts'
import { ExternalJumpMenuIcon } from './external-jump-menu-icon.tsx'
import { openMenuDialog } from './menu-dialogs.tsx'

/** What the ways around the workbench offer, each thing once; the lists below say where. */
const entries = {
  tutorial: {
    text: 'kivo_common_tutorial',
    action: () => openTutorial(),
    mark: <ExternalJumpMenuIcon />,
  },
  logOut: {
    text: 'kivo_common_log_out',
    event: () => AC2025022717(),
    action: () => openMenuDialog('logOut'),
    isDanger: true,
  },
} satisfies Record<string, MenuRow>

export const logOutEntry: MenuRow = entries.logOut

/** The account menu; a rule stands between its groups. */
export const accountMenu: readonly (readonly MenuRow[])[] = [[entries.tutorial, entries.logOut]]

interface NarrowMenuRow extends MenuRow {
  /** The menu stays open below the dialog that the row opens. */
  staysOpen?: boolean
}

/** The menu of narrow windows. */
export const narrowMenu: readonly NarrowMenuRow[] = [entries.tutorial]

interface SidebarRow extends MenuRow {
  iconfont: string
}

/** Below "Dashboard". */
export const sidebarRows: readonly SidebarRow[] = []
