import { useEffect } from 'react'
import { Outlet } from 'react-router'
import { getBridge } from '../../lib/bridge/get-bridge.ts'
import { loadAuthState } from '../session/desktop-session.ts'

/** What stands around every page of a signed-in user. */
export function DashboardLayout() {
  useEffect(() => {
    if (!loadAuthState()) return
    getBridge()
      .setWindowPreset('workbench')
      .catch(() => {})
  }, [])

  return <Outlet />
}
