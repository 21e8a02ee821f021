import { useEffect, useState, type RefObject } from 'react'

/** The way to the other end has to be worth a button. */
const SCROLLABLE_THRESHOLD = 400

interface Place {
  isAtBottom: boolean
  isScrollable: boolean
}

/**
 * Keeps the end of a growing text in view. Whoever scrolls up reads in peace, until they come back to the end.
 */
export function useFollowing(
  column: RefObject<HTMLElement | null>,
  text: RefObject<HTMLElement | null>,
): Place {
  const [place, setPlace] = useState<Place>({ isAtBottom: true, isScrollable: false })

  useEffect(() => {
    const element = column.current
    if (!element || !text.current) return undefined
    let isFollowing = true
    let last = sizesOf(element)

    function measure(column: HTMLElement) {
      const now = sizesOf(column)
      // What grows or shrinks moves the end by itself; only the user scrolls up.
      const isResized = now.height !== last.height || now.inSight !== last.inSight
      if (now.height - now.inSight - now.top < 1) isFollowing = true
      else if (now.top < last.top && !isResized) isFollowing = false
      last = now

      const isScrollable = now.height - now.inSight > SCROLLABLE_THRESHOLD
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
    observer.observe(element)
    observer.observe(text.current)
    return () => {
      element.removeEventListener('scroll', onScroll)
      observer.disconnect()
    }
  }, [column, text])

  return place
}

const sizesOf = ({ scrollTop, scrollHeight, clientHeight }: HTMLElement) => ({
  top: scrollTop,
  height: scrollHeight,
  inSight: clientHeight,
})
