import { useIsMobile } from 'kivo-components/use-is-mobile.ts'
import { usePathname } from '../../lib/navigation/navigation.tsx'
import { isNotePath } from '../../lib/navigation/places.ts'
import { MenuDialogs } from './menu-dialogs.tsx'
import { MobileHeader } from './mobile-header.tsx'
import { Sidebar } from './sidebar.tsx'

/** The workbench's navigation: beside the page, or above it in a narrow window. */
export function ActionBar() {
  const isMobile = useIsMobile()
  const isLite = isNotePath(usePathname())

  return (
    <>
      {isMobile ? <MobileHeader /> : <Sidebar mode={isLite ? 'lite' : 'full'} />}
      <MenuDialogs />
    </>
  )
}
