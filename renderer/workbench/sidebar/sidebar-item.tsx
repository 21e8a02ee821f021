import { cn } from 'kivo-design/cn.ts'
import { Tiq } from 'kivo-design/tiq.tsx'

interface SidebarItemProps {
  iconfont: string
  label: string
  /** Only the glyph; the label is for screen readers. */
  lite?: boolean
}

/** The look of a row; the link or button around it is a `group`. */
export function SidebarItem({ iconfont, label, lite = false }: SidebarItemProps) {
  return (
    <span
      title={lite ? label : undefined}
      className={cn(
        'flex h-12 items-center rounded-xl type-title-16 text-ink-strong transition-colors',
        lite
          ? 'justify-center bg-fill-soft group-hover:text-brand'
          : 'gap-3.5 px-4 group-hover:bg-fill-soft group-data-active:bg-brand-tint group-data-active:text-brand',
      )}
    >
      <Tiq size={24}>{iconfont}</Tiq>
      <span className={lite ? 'sr-only' : 'truncate'}>{label}</span>
    </span>
  )
}
