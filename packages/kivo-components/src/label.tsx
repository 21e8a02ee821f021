import { cn } from 'kivo-design/cn.ts'
import * as Primitive from 'radix-ui/label'
import type { ComponentProps } from 'react'

export function Label({ className, ...props }: ComponentProps<typeof Primitive.Root>) {
  return (
    <Primitive.Root
      className={cn('type-title-14 has-disabled:text-ink-faint', className)}
      {...props}
    />
  )
}
