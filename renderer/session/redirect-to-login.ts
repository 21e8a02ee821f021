import { env } from '../lib/env.ts'

/** The web site's login page, also for somebody who is signed in already. */
const toLoginPage = (forceSignOut: boolean) =>
  env.loginPageUrl + (forceSignOut ? '?forceSignOut=1' : '')

/** Leaves the web build for the web site's login page. */
export function redirectToLogin({ forceSignOut = false } = {}): void {
  window.location.replace(toLoginPage(forceSignOut))
}

/** Opens the login page in a tab of its own, which takes nothing of this one's with it. */
export function openLoginTab(): void {
  window.open(toLoginPage(true), '_blank', 'noopener')
}
