import { useEffect, useState, type RefObject } from 'react'

/** The way to the other end has to be worth a button. */
const SCROLLABLE_THRESHOLD = 400

interface Place {
  isAtBottom: boolean
  isScrollable: boolean
}

/**
 * Keeps the newest text in view. Whoever scrolls up reads in peace, until they come back to the end.
 */
export function useFollowing(column: RefObject<HTMLElement | null>): Place {
  const [place, setPlace] = useState<Place>({ isAtBottom: true, isScrollable: false })

  useEffect(() => {
    const element = column.current
    if (!element) return undefined
    let isFollowing = true
    let lastTop = element.scrollTop

    function measure({ scrollHeight, clientHeight, scrollTop }: HTMLElement) {
      const isAtBottom = scrollHeight - clientHeight - scrollTop < 1
      if (isAtBottom) isFollowing = true
      // Only the user scrolls up; the end also moves away by itself when text is added.
      else if (scrollTop < lastTop) isFollowing = false
      lastTop = scrollTop
      const isScrollable = scrollHeight - clientHeight > SCROLLABLE_THRESHOLD
      setPlace((before) =>
        before.isAtBottom === isFollowing && before.isScrollable === isScrollable
          ? before
          : { isAtBottom: isFollowing, isScrollable },
      )
    }

    const onScroll = () => measure(element)
    const observer = new ResizeObserver(() => {
      if (isFollowing) element.scrollTop = element.scrollHeight
      measure(element)
    })
    element.addEventListener('scroll', onScroll, { passive: true })
    for (const observed of [element, ...element.children]) observer.observe(observed)
    return () => {
      element.removeEventListener('scroll', onScroll)
      observer.disconnect()
    }
  }, [column])

  return place
}
