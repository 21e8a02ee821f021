import { useEffect, useEffectEvent } from 'react'

/**
 * Runs something over and over while `isOn`, the first time after one whole period. Nothing runs while
 * the page isn't drawn.
 */
export function useFrameInterval(isOn: boolean, milliseconds: number, callback: () => void): void {
  const run = useEffectEvent(callback)

  useEffect(() => {
    if (!isOn) return undefined
    // A timer wakes the page once a period; the frame after it comes only if the page is drawn.
    let frame = 0
    const timer = setInterval(() => {
      cancelAnimationFrame(frame)
      frame = requestAnimationFrame(() => run())
    }, milliseconds)
    return () => {
      clearInterval(timer)
      cancelAnimationFrame(frame)
    }
  }, [isOn, milliseconds])
}
