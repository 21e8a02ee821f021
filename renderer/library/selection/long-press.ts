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

/**
 * The finger that has begun a selection is still down: lifting it, however late, must not press what is
 * below. After a moment another press counts again.
 */
export function markLongPressEnterSelection(): void {
  const end = Date.now() + LIFT_MS
  const types = ['pointerdown', 'mousedown', 'click']
  const stop = () => {
    for (const type of types) document.removeEventListener(type, swallow, true)
  }
  function swallow(event: Event) {
    // The click comes last.
    const isOver = Date.now() >= end && event.type !== 'mousedown'
    if (isOver) stop()
    if (isOver && event.type === 'pointerdown') return
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  for (const type of types) document.addEventListener(type, swallow, true)
}
