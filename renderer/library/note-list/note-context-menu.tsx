import {
  ContextMenu,
  ContextMenuContent,
  ContextMenuItem,
  ContextMenuTrigger,
} from 'kivo-components/context-menu.tsx'
import type { ReactElement } from 'react'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { isDesktopRuntime } from '../../lib/bridge/get-bridge.ts'
import { toFullPagePath } from '../../lib/navigation/site-paths.ts'

interface NoteContextMenuProps {
  href: string
  children: ReactElement
}

/** What a secondary click on a note offers. */
export function NoteContextMenu({ href, children }: NoteContextMenuProps) {
  const { t } = useIntl()
  // The desktop has one window.
  if (isDesktopRuntime()) return children

  const openInNewTab = () => window.open(toFullPagePath(href), '_blank', 'noopener,noreferrer')
  return (
    <ContextMenu modal={false}>
      <ContextMenuTrigger asChild>{children}</ContextMenuTrigger>
      <ContextMenuContent>
        <ContextMenuItem onSelect={openInNewTab}>
          {t('kivo_dashboard_0_1_0_open_in_new_tab')}
        </ContextMenuItem>
      </ContextMenuContent>
    </ContextMenu>
  )
}
