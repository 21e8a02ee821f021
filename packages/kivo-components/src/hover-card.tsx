import { cn } from 'kivo-design/cn.ts'
import * as Primitive from 'radix-ui/popover'
import {
  createContext,
  useContext,
  useEffect,
  useRef,
  useState,
  type ComponentProps,
  type CSSProperties,
  type PointerEvent,
  type ReactNode,
  type RefObject,
} from 'react'
import { PopoverContent } from './popover.tsx'

/** How long the pointer rests before the card comes, and how long it is away before the card goes. */
const DELAY_MS = 120

/** A card that came by itself goes with the pointer; one that was asked for stays. */
type Showing = 'closed' | 'pointed-at' | 'asked-for'

interface Card {
  trigger: RefObject<HTMLButtonElement | null>
  panel: RefObject<HTMLDivElement | null>
  showing: Showing
  show: (showing: Showing) => void
  /** For the pointer that comes to the button, that comes to the card, and that leaves either. */
  come: (event: PointerEvent) => void
  stay: () => void
  leave: (event: PointerEvent) => void
}

const CardContext = createContext<Card | null>(null)

function useCard(): Card {
  const card = useContext(CardContext)
  if (!card) throw new Error('There is no HoverCard around this')
  return card
}

/** A card beside a button, for whoever points at it; for fingers and keys when it is pressed. */
export function HoverCard({ children }: { children: ReactNode }) {
  const [showing, setShowing] = useState<Showing>('closed')
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const trigger = useRef<HTMLButtonElement>(null)
  const panel = useRef<HTMLDivElement>(null)
  useEffect(() => () => clearTimeout(timer.current), [])

  function show(next: Showing) {
    clearTimeout(timer.current)
    // Now rather than when it is gone: a dialog that one of its buttons opens comes before that.
    if (next === 'closed' && panel.current?.contains(document.activeElement)) {
      trigger.current?.focus({ preventScroll: true })
    }
    setShowing(next)
  }

  function follow(from: Showing, to: Showing) {
    return ({ pointerType }: PointerEvent) => {
      if (pointerType === 'touch') return
      clearTimeout(timer.current)
      if (showing === from) timer.current = setTimeout(() => show(to), DELAY_MS)
    }
  }
  const card: Card = {
    trigger,
    panel,
    showing,
    show,
    come: follow('closed', 'pointed-at'),
    stay: () => clearTimeout(timer.current),
    leave: follow('pointed-at', 'closed'),
  }

  return (
    <CardContext value={card}>
      <Primitive.Root
        open={showing !== 'closed'}
        onOpenChange={(open) => show(open ? 'asked-for' : 'closed')}
      >
        {children}
      </Primitive.Root>
    </CardContext>
  )
}

/** A button in the card that closes it. */
export const HoverCardClose = Primitive.Close

/** Has the button as its only child. */
export function HoverCardTrigger(props: ComponentProps<typeof Primitive.Trigger>) {
  const { trigger, panel, showing, show, come, leave } = useCard()
  return (
    <Primitive.Trigger
      ref={trigger}
      asChild
      {...props}
      onPointerEnter={props.disabled ? undefined : come}
      onPointerLeave={leave}
      onClick={(event) => {
        // Whoever presses what they point at wants the card, which has just come by itself.
        if (showing !== 'pointed-at') return
        event.preventDefault()
        show('asked-for')
        panel.current?.querySelector('button')?.focus({ preventScroll: true })
      }}
    />
  )
}

export function HoverCardContent({
  sideOffset = 4,
  className,
  ...props
}: ComponentProps<typeof PopoverContent>) {
  const { panel, showing, stay, leave } = useCard()
  return (
    <PopoverContent
      ref={panel}
      sideOffset={sideOffset}
      // The way from the button to the card is part of it, however slowly the pointer takes it.
      className={cn(
        'relative isolate before:absolute before:-inset-(--gap) before:-z-1',
        className,
      )}
      style={{ '--gap': `${sideOffset}px` } as CSSProperties}
      {...props}
      onPointerEnter={stay}
      onPointerLeave={leave}
      // Who only points at it keeps the keys where they are.
      onOpenAutoFocus={(event) => showing === 'pointed-at' && event.preventDefault()}
      onCloseAutoFocus={(event) => event.preventDefault()}
    />
  )
}
