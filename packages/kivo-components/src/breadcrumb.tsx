import { cn } from 'kivo-design/cn.ts'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import * as Slot from 'radix-ui/slot'
import type { ComponentProps } from 'react'
import { useKivoIntl } from './host-contexts.tsx'

export function Breadcrumb(props: ComponentProps<'nav'>) {
  const { t } = useKivoIntl()
  return <nav aria-label={t('kivo_dashboard_0_1_0_breadcrumb_nav')} {...props} />
}

export function BreadcrumbList({ className, ...props }: ComponentProps<'ol'>) {
  return (
    <ol
      className={cn(
        'flex flex-wrap items-center gap-1.5 type-title-14 wrap-anywhere text-ink-muted',
        className,
      )}
      {...props}
    />
  )
}

export function BreadcrumbItem({ className, ...props }: ComponentProps<'li'>) {
  return <li className={cn('inline-flex min-w-0 items-center gap-1.5', className)} {...props} />
}

interface BreadcrumbLinkProps extends ComponentProps<'a'> {
  /** Puts the link's look and attributes on the single child. */
  asChild?: boolean
}

export function BreadcrumbLink({ asChild, className, ...props }: BreadcrumbLinkProps) {
  const Element = asChild ? Slot.Root : 'a'
  return (
    <Element
      dir="auto"
      className={cn(
        'rounded-sm type-title-14 text-ink-muted transition-colors hover:text-ink active:text-ink-strong',
        className,
      )}
      {...props}
    />
  )
}

export function BreadcrumbPage({ className, ...props }: ComponentProps<'span'>) {
  return (
    <span
      // oxlint-disable-next-line jsx-a11y/prefer-tag-over-role -- a link that leads nowhere
      role="link"
      aria-disabled="true"
      aria-current="page"
      dir="auto"
      className={cn('type-title-14-700 text-ink', className)}
      {...props}
    />
  )
}

export function BreadcrumbSeparator({ className, children, ...props }: ComponentProps<'li'>) {
  return (
    <li role="presentation" aria-hidden="true" className={cn('inline-flex', className)} {...props}>
      {children ?? (
        <Tiq size={12} className="-rotate-90">
          {Iconfonts.ArrowBack1}
        </Tiq>
      )}
    </li>
  )
}
