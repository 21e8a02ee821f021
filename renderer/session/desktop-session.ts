import { lsToken } from 'kivo-shared/storage.ts'
import { adoptStoredToken } from '../lib/requests/session-token.ts'
import { lsDesktopSession } from '../lib/signed-in.ts'

export interface DesktopAuthState {
  token: string
}

export function saveAuthState({ token }: DesktopAuthState): void {
  lsToken.set(token)
  lsDesktopSession.set('1')
  adoptStoredToken()
}

export function clearDesktopSession(): void {
  lsDesktopSession.remove()
}
