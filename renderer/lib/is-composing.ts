import type { KeyboardEvent } from 'react'

/** The key belongs to an input method: Enter takes a word over there and sends nothing. */
export const isComposing = ({ nativeEvent }: KeyboardEvent) =>
  // Safari has ended the composition by then, and tells only by the key's code.
  nativeEvent.isComposing || nativeEvent.keyCode === 229
