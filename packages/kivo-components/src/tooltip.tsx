import { cn } from 'kivo-design/cn.ts'
import * as Primitive from 'radix-ui/tooltip'
import type { ComponentProps } from 'react'
import { containPresses } from './presses.ts'
import { popupClasses } from './surface-classes.ts'

export const TooltipProvider = Primitive.Provider
export const Tooltip = Primitive.Root
export const TooltipTrigger = Primitive.Trigger

export function TooltipContent({ className, ...props }: ComponentProps<typeof Primitive.Content>) {
  return (
    <Primitive.Portal>
      <Primitive.Content
        sideOffset={4}
        collisionPadding={8}
        {...props}
        {...containPresses(props)}
        className={cn(
          popupClasses,
          'max-w-[min(320px,100vw)] overflow-hidden px-3 py-1.5 type-caption-12 shadow-none',
          className,
        )}
      />
    </Primitive.Portal>
  )
}
