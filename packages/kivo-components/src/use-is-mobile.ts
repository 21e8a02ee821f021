import { useSyncExternalStore } from 'react'

/** The width from which the wide layout applies, as in the stylesheet. */
const WIDE = '(min-width: 771px)'

export function useIsMobile() {
  return useSyncExternalStore(subscribe, () => !window.matchMedia(WIDE).matches)
}

function subscribe(onChange: () => void) {
  const query = window.matchMedia(WIDE)
  query.addEventListener('change', onChange)
  return () => query.removeEventListener('change', onChange)
}
