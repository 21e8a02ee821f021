import type { AnimationItem } from 'lottie-web'
import { useEffect, useRef } from 'react'
import { assetUrl } from '../../lib/env.ts'
import { wantsLessMotion } from './less-motion.ts'

/** Fireworks around a dialog: two rounds of them, then they are gone. */
export function RetentionFireworks() {
  const ref = useRef<HTMLDivElement>(null)

  useEffect(() => {
    if (wantsLessMotion()) return undefined
    let animation: AnimationItem | undefined
    let isOver = false
    import('lottie-web/build/player/lottie_light').then(
      ({ default: player }) => {
        if (isOver || !ref.current) return
        animation = player.loadAnimation({
          container: ref.current,
          path: assetUrl('images/retention/fireworks.json'),
          // Once more after the first time.
          loop: 1,
        })
        animation.addEventListener('complete', () => animation?.destroy())
      },
      // The offer is the same without them.
      () => {},
    )
    return () => {
      isOver = true
      animation?.destroy()
    }
  }, [])

  return (
    <div
      ref={ref}
      aria-hidden="true"
      className="pointer-events-none absolute -top-[411px] left-1/2 size-[800px] -translate-x-1/2"
    />
  )
}
