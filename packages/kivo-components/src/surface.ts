import type {
  FocusEvent,
  FocusEventHandler,
  MouseEvent,
  MouseEventHandler,
  SyntheticEvent,
} from 'react'

// What dialogs, drawers and pop-ups share: classes, and how they behave towards what lies below.

export const overlayClasses =
  'fixed inset-0 z-50 bg-overlay data-[state=closed]:animate-fade-out data-[state=open]:animate-fade-in'

/** Centres a panel in the window. */
export const frameClasses = [
  'fixed inset-0 z-50 m-auto h-fit w-[calc(100%-20px)] md:w-full',
  'data-[state=closed]:animate-dialog-out data-[state=open]:animate-dialog-in',
]

export const panelClasses = [
  'group/panel relative grid max-h-[calc(100dvh-20px)] grid-cols-[minmax(0,1fr)] gap-6',
  'overflow-y-auto rounded-2xl border bg-surface p-6 shadow-float scrollbar-slim',
]

export const titleClasses = 'type-title-18 hyphens-long max-md:text-balance md:type-title-18-700'

export const descriptionClasses = 'type-body-14 text-pretty text-ink-muted max-md:text-balance'

/** Menus, selects, popovers and the like; the slide starts at the side of the trigger. */
export const popupClasses = [
  'z-50 origin-(--radix-popper-transform-origin) rounded-lg border bg-surface shadow-float',
  'animate-popup-in data-[state=closed]:animate-popup-out',
  'data-[side=bottom]:[--from-y:-8px] data-[side=top]:[--from-y:8px]',
  'data-[side=left]:[--from-x:8px] data-[side=right]:[--from-x:-8px]',
]

interface PressHandlers<Target extends Element> {
  onClick?: MouseEventHandler<Target>
  onContextMenu?: MouseEventHandler<Target>
}

/**
 * React passes an event on to the components around a portal. Kept here, a press in a dialog
 * doesn't also press the row that opened it.
 */
export function containPresses<Target extends Element>({
  onClick,
  onContextMenu,
}: PressHandlers<Target>) {
  const contain = (handler?: MouseEventHandler<Target>) => (event: MouseEvent<Target>) => {
    event.stopPropagation()
    handler?.(event)
  }
  return { onClick: contain(onClick), onContextMenu: contain(onContextMenu) }
}

const stop = (event: SyntheticEvent) => event.stopPropagation()

/** A dialog locks scrolling for the whole page; a list that opens above it must still scroll. */
export const containScrolling = { onWheel: stop, onTouchMove: stop }

interface DialogHandlers<Target extends Element> extends PressHandlers<Target> {
  onFocusCapture?: FocusEventHandler<Target>
  onCloseAutoFocus?: (event: Event) => void
  onEscapeKeyDown?: (event: KeyboardEvent) => void
}

/** The handlers of every dialog: it keeps its presses, and gives the focus back on closing. */
export function dialogHandlers<Target extends Element>(props: DialogHandlers<Target>) {
  return {
    ...containPresses(props),
    onFocusCapture(event: FocusEvent<Target>) {
      rememberOpener(event)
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
  }
}

/** An open list of suggestions takes the Escape key before the dialog around its field does. */
function isListOpen(target: EventTarget | null) {
  return target instanceof Element && target.matches('[role=combobox][aria-expanded=true]')
}

/** What lost the focus to a surface. The primitives know it only when they have a trigger. */
const openers = new WeakMap<EventTarget, Element | null>()

export function rememberOpener({ currentTarget, relatedTarget }: FocusEvent) {
  if (!openers.has(currentTarget)) openers.set(currentTarget, relatedTarget)
}

function returnFocus(event: Event) {
  if (event.defaultPrevented || !event.currentTarget) return

  let opener = openers.get(event.currentTarget)
  // A menu that opened the dialog is gone by now: what opened the menu takes the focus.
  while (opener && !opener.isConnected) {
    const menu: Element | null = opener.closest('[role=menu]')
    const button = document.getElementById(menu?.getAttribute('aria-labelledby') ?? '')
    opener = button ?? (menu && openers.get(menu))
  }
  if (!(opener instanceof HTMLElement)) return

  event.preventDefault()
  opener.focus({ preventScroll: true })
}
