import { env } from '../lib/env.ts'

/** Leaves the web build for the web site's login page. */
export function redirectToLogin({ forceSignOut = false } = {}): void {
  window.location.replace(env.loginPageUrl + (forceSignOut ? '?forceSignOut=1' : ''))
}
