import { useEffect, useRef } from 'react'

const NEARLY_PX = 24

/**
 * Keeps the end of a growing text in sight. Whoever scrolls back reads in peace, until they return to
 * the end or `anew` changes.
 */
export function useFollowedEnd(anew: unknown) {
  const area = useRef<HTMLDivElement>(null)
  const isFollowing = useRef(true)

  useEffect(() => {
    const element = area.current
    if (!element) return undefined
    let lastTop = element.scrollTop

    function notice() {
      const { scrollHeight, scrollTop, clientHeight } = element!
      if (scrollHeight - scrollTop - clientHeight < NEARLY_PX) isFollowing.current = true
      // The text may have grown since it was last followed: only the way back is the user's.
      else if (scrollTop < lastTop) isFollowing.current = false
      lastTop = scrollTop
    }
    const observer = new ResizeObserver(() => {
      if (isFollowing.current) element.scrollTop = element.scrollHeight
    })
    for (const part of [element, ...element.children]) observer.observe(part)
    element.addEventListener('scroll', notice, { passive: true })
    return () => {
      observer.disconnect()
      element.removeEventListener('scroll', notice)
    }
  }, [])

  useEffect(() => {
    isFollowing.current = true
  }, [anew])

  return area
}
