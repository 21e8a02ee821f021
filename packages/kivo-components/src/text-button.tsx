import { cn } from 'kivo-design/cn.ts'
import * as Slot from 'radix-ui/slot'
import type { ComponentProps } from 'react'

interface TextButtonProps extends ComponentProps<'button'> {
  asChild?: boolean
}

/** A text link that does something instead of leading somewhere. */
export function TextButton({ asChild = false, className, ...props }: TextButtonProps) {
  const Element = asChild ? Slot.Root : 'button'
  return <Element className={cn('text-anchor', className)} {...props} />
}
