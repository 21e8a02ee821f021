import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import { isDesktopRuntime } from '../../lib/bridge/get-bridge.ts'

/** Marks a menu row that leads out of the application's window. */
export function ExternalJumpMenuIcon() {
  if (!isDesktopRuntime()) return null
  return (
    <Tiq size={16} className="ml-auto text-ink-faint">
      {Iconfonts.ArrowUpright}
    </Tiq>
  )
}
