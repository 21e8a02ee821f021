import { app } from 'electron'
import { closeGuard } from './close-guard/close-guard.ts'
import { isKivoDeepLink } from './deep-link/deep-link.ts'

/** Ends the process and starts it anew; false when the page has something to lose and asks first. */
export function restartApp(): boolean {
  if (closeGuard.handleCloseRequest(restart)) return false
  restart()
  return true
}

function restart() {
  // A link that started this run was delivered and must not come again.
  app.relaunch({ args: process.argv.slice(1).filter((argument) => !isKivoDeepLink(argument)) })
  app.exit(0)
}
