import type { DOMAttributes, FocusEvent, FocusEventHandler, SyntheticEvent } from 'react'
import { keepFocus, rememberOpener, returnFocus } from './focus.ts'

// What dialogs, drawers and pop-ups share: classes, and how they behave towards what lies below.

export const overlayClasses = [
  'fixed inset-0 z-50 bg-overlay data-[state=closed]:animate-fade-out data-[state=open]:animate-fade-in',
  // Gone before its dialog, it would come back above it when that opens again at once.
  'data-[state=closed]:pointer-events-none data-[state=closed]:[animation-duration:300ms]',
]

/** While something closes, it keeps the second half of a double click, and does nothing with it. */
export const closingClasses = 'data-[state=closed]:*:pointer-events-none'

/** Centres a panel in the window. */
export const frameClasses = [
  closingClasses,
  'group/frame fixed inset-0 z-50 m-auto h-fit w-[calc(100%-20px)]',
  'data-[state=closed]:animate-dialog-out data-[state=open]:animate-dialog-in',
]

export const panelClasses = [
  'relative grid max-h-[calc(100dvh-20px)] grid-cols-[minmax(0,1fr)] gap-6',
  'overflow-y-auto rounded-2xl border bg-surface p-6 shadow-float scrollbar-slim',
  // A grid would give its rows their full height instead of letting the one that scrolls shrink.
  'has-data-[slot=body]:flex has-data-[slot=body]:flex-col',
]

export const titleClasses =
  'type-title-18 hyphens-long select-none max-md:text-balance md:type-title-18-700'

export const descriptionClasses = 'type-body-14 text-pretty text-ink-muted max-md:text-balance'

/** Menus, selects, popovers and the like; the slide starts at the side of the trigger. */
export const popupClasses = [
  closingClasses,
  'z-50 origin-(--radix-popper-transform-origin) rounded-lg border bg-surface shadow-float',
  'animate-popup-in data-[state=closed]:animate-popup-out',
  'data-[side=bottom]:[--from-y:-8px] data-[side=top]:[--from-y:8px]',
  'data-[side=left]:[--from-x:8px] data-[side=right]:[--from-x:-8px]',
]

const PRESSES = [
  'onClick',
  'onDoubleClick',
  'onContextMenu',
  'onPointerDown',
  'onPointerUp',
  'onMouseDown',
  'onMouseUp',
  'onTouchStart',
  'onTouchEnd',
  'onKeyDown',
  'onKeyUp',
] as const

type PressHandlers<Target extends Element> = Pick<DOMAttributes<Target>, (typeof PRESSES)[number]>

/**
 * React passes an event on to the components around a portal. Kept here, a press in a dialog
 * doesn't also press the row that opened it.
 */
export function containPresses<Target extends Element>(
  handlers: PressHandlers<Target>,
): PressHandlers<Target> {
  const contained = PRESSES.map((name) => {
    const handler = handlers[name] as ((event: SyntheticEvent<Target>) => void) | undefined
    const contain = (event: SyntheticEvent<Target>) => {
      // Ends React's own way alone: `stopPropagation` would also hide the press from the page, and
      // lists that close on a press outside would stay open.
      event.isPropagationStopped = () => true
      handler?.(event)
    }
    return [name, contain]
  })
  return Object.fromEntries(contained) as PressHandlers<Target>
}

const stop = (event: SyntheticEvent) => event.stopPropagation()

/** A dialog locks scrolling for the whole page; a list that opens above it must still scroll. */
export const containScrolling = { onWheel: stop, onTouchMove: stop }

type OutsideHandler<Outside extends Event> = (event: Outside) => void

interface DialogHandlers<
  Target extends Element,
  Press extends Event,
  Interaction extends Event,
> extends PressHandlers<Target> {
  onFocusCapture?: FocusEventHandler<Target>
  onCloseAutoFocus?: (event: Event) => void
  onEscapeKeyDown?: (event: KeyboardEvent) => void
  onPointerDownOutside?: OutsideHandler<Press>
  onInteractOutside?: OutsideHandler<Interaction>
}

/**
 * The handlers of every dialog: it keeps its presses and its focus, and gives the focus back on
 * closing. A press on a toast is none outside.
 */
export function dialogHandlers<
  Target extends HTMLElement,
  Press extends Event,
  Interaction extends Event,
>(props: DialogHandlers<Target, Press, Interaction>) {
  return {
    ...containPresses(props),
    onFocusCapture(event: FocusEvent<Target>) {
      rememberOpener(event)
      keepFocus(event)
      props.onFocusCapture?.(event)
    },
    onCloseAutoFocus(event: Event) {
      props.onCloseAutoFocus?.(event)
      returnFocus(event)
    },
    onEscapeKeyDown(event: KeyboardEvent) {
      if (isListOpen(event.target)) event.preventDefault()
      else props.onEscapeKeyDown?.(event)
    },
    onPointerDownOutside: exceptToasts(props.onPointerDownOutside),
    onInteractOutside: exceptToasts(props.onInteractOutside),
  }
}

function exceptToasts<Outside extends Event>(handler?: OutsideHandler<Outside>) {
  return (event: Outside) => {
    const isToast = event.target instanceof Element && event.target.closest('[data-sonner-toaster]')
    if (isToast) event.preventDefault()
    else handler?.(event)
  }
}

/** An open list of suggestions takes the Escape key before the dialog around its field does. */
function isListOpen(target: EventTarget | null) {
  return target instanceof Element && target.matches('[role=combobox][aria-expanded=true]')
}
