import { cn } from 'kivo-design/cn.ts'
import { useEffect, useState, type ReactNode } from 'react'

interface ExchangeProps {
  /** Another one brings the new content. */
  id: string
  milliseconds: number
  /** Where the old content goes, and the new one comes from. */
  leaving: string
  entering: string
  className?: string
  children: ReactNode
}

/** Lets what was shown leave before what comes enters. */
export function Exchange({
  id,
  milliseconds,
  leaving,
  entering,
  className,
  children,
}: ExchangeProps) {
  const [shown, setShown] = useState({ id, children })
  const isLeaving = shown.id !== id

  useEffect(() => {
    if (!isLeaving) return undefined
    const timer = setTimeout(() => setShown({ id, children }), milliseconds)
    return () => clearTimeout(timer)
  }, [isLeaving, id, children, milliseconds])

  return (
    <div
      key={shown.id}
      className={cn(
        'transition-[opacity,translate] ease-out starting:opacity-0',
        entering,
        isLeaving && ['opacity-0', leaving],
        className,
      )}
      style={{ transitionDuration: `${milliseconds}ms` }}
    >
      {isLeaving ? shown.children : children}
    </div>
  )
}
