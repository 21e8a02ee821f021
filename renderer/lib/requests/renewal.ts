export { renewSession, untilRenewed } from './session-token.ts'
