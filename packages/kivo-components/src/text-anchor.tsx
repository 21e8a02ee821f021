import { cn } from 'kivo-design/cn.ts'
import type { ComponentProps } from 'react'

/** A real link with the look of `TextButton`. */
export function TextAnchor({ className, children, ...props }: ComponentProps<'a'>) {
  return (
    <a className={cn('text-anchor', className)} {...props}>
      {children}
    </a>
  )
}
