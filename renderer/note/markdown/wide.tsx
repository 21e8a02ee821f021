import { useCallback, useState, type ReactNode } from 'react'

/** What is wider than its column scrolls sideways, by the keys, too. */
export function Wide({ children }: { children: ReactNode }) {
  const [isScrolling, setIsScrolling] = useState(false)
  const watch = useCallback((box: HTMLDivElement) => {
    const observer = new ResizeObserver(() => setIsScrolling(box.scrollWidth > box.clientWidth))
    for (const element of [box, ...box.children]) observer.observe(element)
    return () => observer.disconnect()
  }, [])

  return (
    <div
      ref={watch}
      // Within a dialog, the browser alone would pass it over.
      // oxlint-disable-next-line jsx-a11y/no-noninteractive-tabindex
      tabIndex={isScrolling ? 0 : undefined}
      className="overflow-x-auto scrollbar-slim"
    >
      {children}
    </div>
  )
}
