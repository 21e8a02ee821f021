import { createStorage, lsToken } from 'kivo-shared/storage.ts'

export interface DesktopAuthState {
  token: string
}

// Only marks that a desktop session exists, for the start page and the route guards: the token
// itself stands in one place.
const lsDesktopSession = createStorage('kivo:auth.token')

export function saveAuthState({ token }: DesktopAuthState): void {
  lsToken.set(token)
  lsDesktopSession.set('1')
}

/** Without its token a session is worth nothing: no call would ever be answered. */
export function loadAuthState(): DesktopAuthState | null {
  const token = lsToken.get()
  return token && lsDesktopSession.get() ? { token } : null
}

export function clearDesktopSession(): void {
  lsDesktopSession.remove()
}
