import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { FeedbackScene } from 'kivo-shared/account-enums.ts'
import { downloadAppPopupSource, feedbackSource, osType } from 'kivo-shared/analytics/adapter.ts'
import { getOS } from 'kivo-shared/analytics/visitor.ts'
import {
  AC2025022713,
  AC2025022717,
  AC2026090701,
  EE2025022708,
} from 'kivo-shared/analytics/workbench-events.ts'
import type { MenuRow } from '../../components/menu-rows.tsx'
import { getBridge } from '../../lib/bridge/get-bridge.ts'
import { toSitePath } from '../../lib/navigation/site-paths.ts'
import { useModalsStore } from '../../stores/modals-store.ts'
import { useTrashStore } from '../../library/trash/store.ts'
import { openTutorial } from '../../library/tutorial.ts'
import { ExternalJumpMenuIcon } from './external-jump-menu-icon.tsx'
import { openMenuDialog } from './menu-dialogs.tsx'

/** What the ways around the workbench offer, each thing once; the lists below say where. */
const entries = {
  accountSettings: {
    text: 'kivo_dashboard_0_1_0_account_settings',
    action: () => openMenuDialog('accountSettings'),
  },
  about: {
    text: 'kivo_dashboard_0_1_0_update_about',
    action: () => openMenuDialog('about'),
  },
  language: {
    text: 'kivo_dashboard_0_1_0_system_language',
    action: () => openMenuDialog('language'),
  },
  tutorial: {
    text: 'kivo_common_tutorial',
    action: () => openTutorial(),
    mark: <ExternalJumpMenuIcon />,
  },
  feedback: {
    text: 'kivo_dashboard_0_1_0_feedback_menu',
    event() {
      const pathname = toSitePath(window.location.pathname)
      AC2025022713(feedbackSource(FeedbackScene.WebDashboard, pathname), osType(getOS()))
    },
    action: () => openMenuDialog('feedback'),
  },
  download: {
    text: 'kivo_common_download',
    event: () => EE2025022708(downloadAppPopupSource(toSitePath(window.location.pathname))),
    action: () => useModalsStore.getState().updateIsOpenDownloadDialog(true),
  },
  trash: {
    text: 'kivo_common_trash',
    event: () => AC2026090701(),
    action: () => useTrashStore.getState().openDialog(),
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
export const accountMenu: readonly (readonly MenuRow[])[] = [
  [entries.accountSettings],
  // A web site is always the newest.
  getBridge().capabilities.autoUpdate ? [entries.trash, entries.about] : [entries.trash],
  [entries.tutorial, entries.language, entries.logOut],
]

interface NarrowMenuRow extends MenuRow {
  /** The menu stays open below the dialog that the row opens. */
  staysOpen?: boolean
}

/** The menu of narrow windows. */
export const narrowMenu: readonly NarrowMenuRow[] = [
  { ...entries.feedback, staysOpen: true },
  { ...entries.download, staysOpen: true },
  entries.tutorial,
  entries.trash,
]

interface SidebarRow extends MenuRow {
  iconfont: string
}

/** Below "Dashboard". */
export const sidebarRows: readonly SidebarRow[] = [
  { ...entries.feedback, iconfont: Iconfonts.QuestionSurface },
  { ...entries.download, iconfont: Iconfonts.Qrcode },
]
