import { useEffect, useEffectEvent } from 'react'

/** Calls `callback` whenever the user comes back to this window from another one, while `isOn`. */
export function useReturn(isOn: boolean, callback: () => void): void {
  const onReturn = useEffectEvent(callback)

  useEffect(() => {
    if (!isOn) return undefined
    const listener = () => onReturn()
    window.addEventListener('focus', listener)
    return () => window.removeEventListener('focus', listener)
  }, [isOn])
}
