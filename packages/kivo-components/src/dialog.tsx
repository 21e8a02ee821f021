import { Button } from 'kivo-design/button.tsx'
import { cn } from 'kivo-design/cn.ts'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import * as Primitive from 'radix-ui/dialog'
import type { ComponentProps, ReactNode } from 'react'
import { useKivoIntl } from './host-contexts.tsx'
import {
  descriptionClasses,
  dialogHandlers,
  containPresses,
  frameClasses,
  overlayClasses,
  panelClasses,
  titleClasses,
} from './surface.ts'

export const Dialog = Primitive.Root
export const DialogPortal = Primitive.Portal

interface DialogContentProps extends ComponentProps<typeof Primitive.Content> {
  /** Classes of the visible panel; `className` is for the frame that places it. */
  dialogContentClassName?: string
  overlayClassName?: string
  /** Begins the panel with a close button. */
  closeEnabled?: boolean
  /** Drawn beneath the panel, may reach beyond its edges. */
  decoration?: ReactNode
  /** Lifts the dialog above every other one, also above those opened later. */
  raised?: boolean
}

export function DialogContent({
  className,
  dialogContentClassName,
  overlayClassName,
  closeEnabled,
  decoration,
  raised,
  children,
  ...props
}: DialogContentProps) {
  return (
    <DialogPortal>
      <DialogOverlay className={cn(raised && 'z-70', overlayClassName)} />
      <Primitive.Content
        onPointerDownOutside={(event) => event.preventDefault()}
        {...props}
        {...dialogHandlers(props)}
        className={cn(
          frameClasses,
          'max-w-[540px]',
          raised && 'pointer-events-auto! z-70',
          className,
        )}
      >
        {decoration}
        <div className={cn(panelClasses, dialogContentClassName)}>
          {closeEnabled && <DialogCloseButton />}
          {children}
        </div>
      </Primitive.Content>
    </DialogPortal>
  )
}

/** Fills the window; background and scrolling are the caller's. */
export function DialogFullContent({
  className,
  ...props
}: ComponentProps<typeof Primitive.Content>) {
  return (
    <DialogPortal>
      <DialogOverlay />
      <Primitive.Content
        onPointerDownOutside={(event) => event.preventDefault()}
        {...props}
        {...dialogHandlers(props)}
        className={cn(
          'fixed inset-0 z-50 shadow-float',
          'data-[state=closed]:animate-fade-out data-[state=open]:animate-fade-in',
          className,
        )}
      />
    </DialogPortal>
  )
}

export function DialogOverlay({ className, ...props }: ComponentProps<typeof Primitive.Overlay>) {
  return (
    <Primitive.Overlay
      {...props}
      {...containPresses(props)}
      className={cn(overlayClasses, className)}
    />
  )
}

export function DialogCloseButton(props: ComponentProps<typeof CloseMark>) {
  return (
    <DialogClose>
      <CloseMark {...props} />
    </DialogClose>
  )
}

/** Closes the dialog when its single child is pressed, after the child's own handler. */
export function DialogClose(props: ComponentProps<typeof Primitive.Close>) {
  return <Primitive.Close asChild {...props} />
}

export function DialogHeader({ className, ...props }: ComponentProps<'div'>) {
  return (
    <div
      className={cn(
        'flex flex-col gap-0.5 text-center md:text-left',
        // Clear of the close button.
        'group-has-data-[slot=close]/panel:px-7 md:group-has-data-[slot=close]/panel:pl-0',
        className,
      )}
      {...props}
    />
  )
}

export function DialogTitle({ className, ...props }: ComponentProps<typeof Primitive.Title>) {
  return <Primitive.Title className={cn(titleClasses, className)} {...props} />
}

export function DialogDescription({
  className,
  ...props
}: ComponentProps<typeof Primitive.Description>) {
  return <Primitive.Description className={cn(descriptionClasses, className)} {...props} />
}

export function DialogFooter({ className, ...props }: ComponentProps<'div'>) {
  return (
    <div
      className={cn(
        'flex flex-col-reverse gap-2 md:flex-row md:flex-wrap md:justify-end',
        className,
      )}
      {...props}
    />
  )
}

/** The cross at the top right of a panel. */
export function CloseMark({ className, ...props }: ComponentProps<typeof Button>) {
  const { t } = useKivoIntl()
  return (
    <Button
      variant="custom"
      size="custom"
      aria-label={t('kivo_dashboard_0_1_0_close')}
      data-slot="close"
      // The pressable area is larger than the mark.
      className={cn(
        'absolute top-[26px] right-[26px] z-10 rounded-sm text-ink-strong after:absolute after:-inset-2.5',
        className,
      )}
      {...props}
    >
      <Tiq size={20}>{Iconfonts.No}</Tiq>
    </Button>
  )
}
