import { useIsMobile } from 'kivo-components/use-is-mobile.ts'
import { usePathname } from '../../lib/navigation/navigation.tsx'
import { MobileHeader } from './mobile-header.tsx'
import { Sidebar } from './sidebar.tsx'

/** The way around the workbench: beside the page, or above it in a narrow window. */
export function ActionBar() {
  const isMobile = useIsMobile()
  const isNotePage = /^\/dashboard\/(note|shared)/.test(usePathname())

  if (isMobile) return <MobileHeader />
  return <Sidebar mode={isNotePage ? 'lite' : 'full'} />
}
