import { useEffect, useRef } from 'react'

const LONG_PRESS_MS = 500
const LIFT_MS = 700

/** Handlers for an element on which a finger can rest; without an action it does as ever. */
export function useLongPress(action: (() => void) | undefined) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const stop = () => clearTimeout(timer.current)
  useEffect(() => stop, [])

  return {
    onTouchStart() {
      stop()
      if (action) timer.current = setTimeout(action, LONG_PRESS_MS)
    },
    onTouchMove: stop,
    onTouchEnd: stop,
    onTouchCancel: stop,
  }
}

/** The finger that has begun a selection is still down: lifting it must not press what is below. */
export function markLongPressEnterSelection(): void {
  const swallow = (event: Event) => {
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  const types = ['pointerdown', 'mousedown', 'click']
  for (const type of types) document.addEventListener(type, swallow, true)
  setTimeout(() => {
    for (const type of types) document.removeEventListener(type, swallow, true)
  }, LIFT_MS)
}
