import { Toaster } from 'kivo-components/toaster.tsx'
import { AccountKickDialog } from '../session/account-kick-dialog.tsx'
import { FullScreenLoading } from './full-screen-loading.tsx'

/** What any page of the workbench can open, through a store or by a toast. */
export function DashboardModals() {
  return (
    <>
      <AccountKickDialog />
      <FullScreenLoading />
      <Toaster channel="dashboard" expand={false} />
    </>
  )
}
