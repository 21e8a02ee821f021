import { cn } from 'kivo-design/cn.ts'
import * as Primitive from 'radix-ui/avatar'
import type { ComponentProps } from 'react'

export function Avatar({ className, ...props }: ComponentProps<typeof Primitive.Root>) {
  return (
    <Primitive.Root
      className={cn('relative flex size-10 shrink-0 overflow-hidden rounded-full', className)}
      {...props}
    />
  )
}

/** Drawn once the picture has loaded; until then, or when it fails, the fallback shows. */
export function AvatarImage({ className, ...props }: ComponentProps<typeof Primitive.Image>) {
  return <Primitive.Image className={cn('size-full object-cover', className)} {...props} />
}

export function AvatarFallback({ className, ...props }: ComponentProps<typeof Primitive.Fallback>) {
  return (
    <Primitive.Fallback
      className={cn(
        'flex size-full items-center justify-center bg-fill type-title-14 text-ink-strong',
        className,
      )}
      {...props}
    />
  )
}
