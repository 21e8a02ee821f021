import { createStorage, lsToken } from 'kivo-shared/storage.ts'
import { isDesktopRuntime } from './bridge/get-bridge.ts'

/**
 * Marks that a desktop session exists, for the start page and the route guards; the token itself
 * stands in one place.
 */
export const lsDesktopSession = createStorage('kivo:auth.token')

/** Whether somebody is signed in here. Without its token a session is worth nothing. */
export function isSignedIn(): boolean {
  return Boolean(lsToken.get()) && (!isDesktopRuntime() || Boolean(lsDesktopSession.get()))
}
