import { cn } from 'kivo-design/cn.ts'
import * as Primitive from 'radix-ui/tabs'
import type { ComponentProps } from 'react'

export const Tabs = Primitive.Root
/** For tabs that are just words, without the box. */
export const PlainTabsList = Primitive.List

interface PlainTabsTriggerProps extends ComponentProps<typeof Primitive.Trigger> {
  children: string
}

export function PlainTabsTrigger({ className, children, ...props }: PlainTabsTriggerProps) {
  return (
    <Primitive.Trigger
      data-label={children}
      className={cn(
        'flex flex-col rounded-sm type-title-16 whitespace-nowrap text-ink-muted transition-colors hover:text-ink active:text-brand',
        'disabled:text-ink-muted disabled:opacity-50 data-[state=active]:font-bold data-[state=active]:text-ink',
        // Reserves the width of the bold label, so that nothing moves when the user chooses a tab.
        'before:invisible before:h-0 before:font-bold before:content-[attr(data-label)]',
        className,
      )}
      {...props}
    >
      {children}
    </Primitive.Trigger>
  )
}

export function TabsList({ className, ...props }: ComponentProps<typeof Primitive.List>) {
  return (
    <Primitive.List
      className={cn(
        'inline-flex max-w-full items-center justify-center-safe overflow-x-auto rounded-[10px] bg-fill p-1',
        '[scrollbar-width:none]',
        className,
      )}
      {...props}
    />
  )
}

export function TabsTrigger({ className, ...props }: ComponentProps<typeof Primitive.Trigger>) {
  return (
    <Primitive.Trigger
      className={cn(
        'rounded-lg border border-transparent px-4 py-1.5 type-title-16 whitespace-nowrap',
        'data-[state=active]:border-line data-[state=active]:bg-surface data-[state=active]:type-title-16-700',
        'data-[state=inactive]:enabled:hover:bg-surface/50 data-[state=inactive]:enabled:active:bg-surface',
        'disabled:opacity-50',
        className,
      )}
      {...props}
    />
  )
}

export function TabsContent({ className, ...props }: ComponentProps<typeof Primitive.Content>) {
  return <Primitive.Content className={cn('outline-none', className)} {...props} />
}
