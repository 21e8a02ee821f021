// The signed-in interface, loaded as one piece.
export { NotSupported } from '../note/not-supported.tsx'
export { DashboardContent } from './home/dashboard-content.tsx'
export { DashboardLayout } from './layout/dashboard-layout.tsx'
