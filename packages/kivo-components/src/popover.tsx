import { cn } from 'kivo-design/cn.ts'
import * as Primitive from 'radix-ui/popover'
import type { ComponentProps } from 'react'
import { containPresses } from './presses.ts'
import { useOpenBelowRaised } from './raised.tsx'
import { popupClasses } from './surface-classes.ts'

export function Popover({ open, ...props }: ComponentProps<typeof Primitive.Root>) {
  return <Primitive.Root open={useOpenBelowRaised(open)} {...props} />
}
export const PopoverTrigger = Primitive.Trigger
export const PopoverAnchor = Primitive.Anchor
export const PopoverPortal = Primitive.Portal
export const PopoverArrow = Primitive.Arrow

export function PopoverContent({ className, ...props }: ComponentProps<typeof Primitive.Content>) {
  return (
    <Primitive.Portal>
      <Primitive.Content
        align="center"
        sideOffset={4}
        collisionPadding={8}
        {...props}
        {...containPresses(props)}
        className={cn(popupClasses, 'w-max outline-none', className)}
      />
    </Primitive.Portal>
  )
}
