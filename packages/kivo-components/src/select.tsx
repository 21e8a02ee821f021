import { cn } from 'kivo-design/cn.ts'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import * as Primitive from 'radix-ui/select'
import type { ComponentProps } from 'react'
import { Chevron } from './chevron.tsx'
import { showWhole } from './cut-text.tsx'
import { openWithoutPointer } from './open-without-pointer.ts'
import { containPresses, containScrolling } from './presses.ts'
import { ScrollArea } from './scroll-area.tsx'
import { popupClasses } from './surface-classes.ts'

export const Select = Primitive.Root
export const SelectGroup = Primitive.Group
export const SelectValue = Primitive.Value

export function SelectTrigger({
  className,
  children,
  ...props
}: ComponentProps<typeof Primitive.Trigger>) {
  return (
    <Primitive.Trigger
      className={cn(
        'group/trigger flex h-11 w-full items-center justify-between gap-2 rounded-lg border bg-surface px-[13px] text-left type-body-14',
        'focus:outline-1 focus:-outline-offset-1 focus:outline-brand',
        'not-aria-invalid:enabled:hover:border-ink/24 aria-invalid:border-danger',
        // The open list has the focus; the ring still shows whose list it is.
        'aria-expanded:outline-1 aria-expanded:-outline-offset-1 aria-expanded:outline-brand',
        'disabled:opacity-50 data-placeholder:text-ink-muted [&>span:first-child]:truncate',
        className,
      )}
      onPointerEnter={({ currentTarget }) => {
        const value = currentTarget.querySelector('span')
        if (value) showWhole(value, currentTarget)
      }}
      onClick={openWithoutPointer}
      {...props}
    >
      {children}
      <Chevron />
    </Primitive.Trigger>
  )
}

interface SelectContentProps extends ComponentProps<typeof Primitive.Content> {
  /** Scrolls by the kit's scroll bar; otherwise by buttons at both ends. */
  scrollable?: boolean
}

export function SelectContent({
  position = 'popper',
  scrollable = true,
  className,
  children,
  ...props
}: SelectContentProps) {
  return (
    <Primitive.Portal>
      <Primitive.Content
        position={position}
        sideOffset={position === 'popper' ? 4 : undefined}
        {...props}
        {...containPresses(props)}
        {...(scrollable && containScrolling)}
        className={cn(
          popupClasses,
          'max-h-[278px] max-w-(--radix-popper-available-width) min-w-32 overflow-hidden wrap-anywhere',
          className,
        )}
      >
        {scrollable ? (
          <ScrollArea
            type="auto"
            // The list gets the width of its button; 2px of that are the list's border.
            className="min-w-[calc(var(--radix-select-trigger-width)-2px)]"
            viewportClassName="max-h-[268px] scroll-py-[5px] overscroll-contain p-[5px]"
          >
            <Primitive.Viewport
              className={cn('overflow-visible!', position === 'popper' && 'w-full')}
            >
              {children}
            </Primitive.Viewport>
          </ScrollArea>
        ) : (
          <>
            <SelectScrollUpButton />
            <Primitive.Viewport
              className={cn(
                'p-[5px]',
                position === 'popper' && 'min-w-[calc(var(--radix-select-trigger-width)-2px)]',
              )}
            >
              {children}
            </Primitive.Viewport>
            <SelectScrollDownButton />
          </>
        )}
      </Primitive.Content>
    </Primitive.Portal>
  )
}

export function SelectLabel({ className, ...props }: ComponentProps<typeof Primitive.Label>) {
  return (
    <Primitive.Label className={cn('px-2 py-1.5 text-sm font-semibold', className)} {...props} />
  )
}

export function SelectItem({
  className,
  children,
  ...props
}: ComponentProps<typeof Primitive.Item>) {
  return (
    <Primitive.Item
      className={cn(
        'relative flex w-full cursor-default items-center rounded-md py-2 pr-8 pl-2 type-caption-14 outline-none select-none',
        'not-data-disabled:active:bg-ink/12 focus:bg-fill data-disabled:opacity-50',
        className,
      )}
      {...props}
    >
      <Primitive.ItemText>{children}</Primitive.ItemText>
      <Primitive.ItemIndicator className="absolute right-2 flex size-4">
        <Tiq size={16} className="text-ink-faint">
          {Iconfonts.Yes}
        </Tiq>
      </Primitive.ItemIndicator>
    </Primitive.Item>
  )
}

export function SelectSeparator({
  className,
  ...props
}: ComponentProps<typeof Primitive.Separator>) {
  return (
    <Primitive.Separator className={cn('-mx-[5px] my-[5px] h-px bg-line', className)} {...props} />
  )
}

export function SelectScrollUpButton({
  className,
  ...props
}: ComponentProps<typeof Primitive.ScrollUpButton>) {
  return (
    <Primitive.ScrollUpButton className={cn('flex justify-center py-1', className)} {...props}>
      <Tiq size={16} className="rotate-180">
        {Iconfonts.Import}
      </Tiq>
    </Primitive.ScrollUpButton>
  )
}

export function SelectScrollDownButton({
  className,
  ...props
}: ComponentProps<typeof Primitive.ScrollDownButton>) {
  return (
    <Primitive.ScrollDownButton className={cn('flex justify-center py-1', className)} {...props}>
      <Tiq size={16}>{Iconfonts.Import}</Tiq>
    </Primitive.ScrollDownButton>
  )
}
