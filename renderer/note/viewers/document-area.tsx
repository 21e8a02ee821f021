import { cn } from 'kivo-design/cn.ts'
import { useEffect, type ComponentProps, type RefObject } from 'react'

interface DocumentAreaProps extends ComponentProps<'div'> {
  area: RefObject<HTMLDivElement | null>
  /** The document is in sight. */
  open: boolean
}

/** Scrolls a document under its toolbar, by the keys, too, from the moment that it opens. */
export function DocumentArea({ area, open, className, ...props }: DocumentAreaProps) {
  useEffect(() => {
    if (open) area.current?.focus({ preventScroll: true })
  }, [open, area])

  return (
    <div
      ref={area}
      // What scrolls is for the keys, too.
      // oxlint-disable-next-line jsx-a11y/no-noninteractive-tabindex
      tabIndex={0}
      className={cn(
        '@container relative min-h-0 flex-1 overflow-auto bg-fill-soft -outline-offset-2',
        className,
      )}
      {...props}
    />
  )
}
