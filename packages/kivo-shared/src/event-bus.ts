/** A named channel within the page; a bus hears only its own events. */
export function makeEventBus<Detail = void>(name: string) {
  const target = new EventTarget()
  return {
    emit: (detail: Detail) => {
      target.dispatchEvent(new CustomEvent(name, { detail }))
    },
    on: (callback: (detail: Detail) => void): (() => void) => {
      // A listener of its own for each call, so that each stop ends its own registration.
      const listener = (event: Event) => callback((event as CustomEvent<Detail>).detail)
      target.addEventListener(name, listener)
      return () => target.removeEventListener(name, listener)
    },
  }
}

/** Why a session ended: refused by the service, taken over by another device, or left. */
export type AuthInvalidReason = '401' | 'kicked' | 'logout'

const authInvalidated = makeEventBus<AuthInvalidReason>('auth-invalidated')
export const emitAuthInvalidated = authInvalidated.emit
export const onAuthInvalidated = authInvalidated.on

const paywallGate = makeEventBus('paywall-gate')
export const emitPaywallGate = paywallGate.emit
export const onPaywallGate = paywallGate.on
