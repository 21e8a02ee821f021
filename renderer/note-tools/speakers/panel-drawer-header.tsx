import { DrawerClose } from 'kivo-components/drawer.tsx'
import { IconButton } from 'kivo-components/icon-button.tsx'
import { titleClasses } from 'kivo-components/surface-classes.ts'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import type { ReactNode } from 'react'
import { useIntl } from '../../i18n/i18n-provider.tsx'

interface PanelDrawerHeaderProps {
  /** Names the drawer for screen readers. */
  id: string
  children: ReactNode
}

/** A drawer's title, and the button that closes it. */
export function PanelDrawerHeader({ id, children }: PanelDrawerHeaderProps) {
  const { t } = useIntl()
  return (
    <div className="flex items-center justify-between gap-3">
      <h2 id={id} className={titleClasses}>
        {children}
      </h2>
      <DrawerClose asChild>
        <IconButton
          className="-mr-1.5"
          glyph={Iconfonts.No}
          aria-label={t('kivo_dashboard_0_1_0_close')}
        />
      </DrawerClose>
    </div>
  )
}
