import type { MouseEvent } from 'react'

/**
 * In Firefox and Safari, screen readers and voice control click without a pointer. The primitives of menus and
 * selects ignore that, but not a key.
 */
export function openWithoutPointer({ currentTarget, nativeEvent }: MouseEvent<HTMLElement>): void {
  if (nativeEvent instanceof PointerEvent && !nativeEvent.pointerType) {
    currentTarget.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }))
  }
}
