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

export function loadAuthState(): DesktopAuthState | null {
  return lsDesktopSession.get() ? { token: lsToken.get() ?? '' } : null
}

export function clearDesktopSession(): void {
  lsDesktopSession.remove()
}
