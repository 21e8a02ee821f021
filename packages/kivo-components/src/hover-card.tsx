import { Popover as Primitive } from '@base-ui/react/popover'
import { cn } from 'kivo-design/cn.ts'
import { useRef, type ComponentProps, type ReactElement } from 'react'
import { rememberOpener } from './focus.ts'
import { containPresses, popupClasses } from './surface.ts'

type HoverCardProps = Omit<ComponentProps<typeof Primitive.Root>, 'open' | 'defaultOpen'>

export function HoverCard({ onOpenChange, ...props }: HoverCardProps) {
  const isPointedAt = useRef(false)
  return (
    <Primitive.Root
      {...props}
      onOpenChange={(open, details) => {
        const { reason, trigger } = details
        if (open) isPointedAt.current = reason === 'trigger-hover'
        // Whoever presses what they point at wants the card, which has just come by itself.
        else if (reason === 'trigger-press' && isPointedAt.current) details.cancel()
        // The pointer left the focus where it was: a dialog that opens next would lose it.
        else if (reason === 'close-press' && trigger instanceof HTMLElement) {
          trigger.focus({ preventScroll: true })
        }
        onOpenChange?.(open, details)
      }}
    />
  )
}

/** A button in the card that closes it. */
export const HoverCardClose = Primitive.Close

interface HoverCardTriggerProps extends Omit<
  ComponentProps<typeof Primitive.Trigger>,
  'render' | 'children'
> {
  /** The button; it takes the other attributes. */
  children: ReactElement
}

/** Opens the card for whoever points at the button, and for fingers and keys when it is pressed. */
export function HoverCardTrigger({ children, ...props }: HoverCardTriggerProps) {
  return <Primitive.Trigger openOnHover delay={120} closeDelay={120} {...props} render={children} />
}

interface HoverCardContentProps
  extends
    Omit<ComponentProps<typeof Primitive.Popup>, 'className'>,
    Pick<ComponentProps<typeof Primitive.Positioner>, 'side' | 'sideOffset' | 'align'> {
  className?: string
}

export function HoverCardContent({
  side,
  sideOffset = 4,
  align = 'center',
  className,
  ...props
}: HoverCardContentProps) {
  return (
    <Primitive.Portal>
      <Primitive.Positioner
        side={side}
        sideOffset={sideOffset}
        align={align}
        collisionPadding={8}
        className="z-50"
      >
        <Primitive.Popup
          {...props}
          {...containPresses(props)}
          onFocusCapture={rememberOpener}
          className={cn(
            popupClasses,
            'origin-(--transform-origin) outline-none data-closed:animate-popup-out',
            className,
          )}
        />
      </Primitive.Positioner>
    </Primitive.Portal>
  )
}
