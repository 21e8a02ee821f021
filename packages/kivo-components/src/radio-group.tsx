import { cn } from 'kivo-design/cn.ts'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import * as Primitive from 'radix-ui/radio-group'
import type { ComponentProps } from 'react'

export const RadioGroup = Primitive.Root

interface RadioGroupItemProps extends ComponentProps<typeof Primitive.Item> {
  uncheckedIconfont?: string
  checkedIconfont?: string
  /** In pixels. */
  size?: number
}

export function RadioGroupItem({
  uncheckedIconfont = Iconfonts.Uncheck,
  checkedIconfont = Iconfonts.Check,
  size = 16,
  className,
  style,
  ...props
}: RadioGroupItemProps) {
  return (
    <Primitive.Item
      className={cn(
        'group/radio inline-flex shrink-0 rounded-full text-ink-faint data-[state=checked]:text-brand',
        'enabled:hover:opacity-80 enabled:active:opacity-60',
        'focus-visible:outline-1 disabled:opacity-50',
        className,
      )}
      style={{ width: size, height: size, ...style }}
      {...props}
    >
      <Tiq size={size} className="group-data-[state=checked]/radio:hidden">
        {uncheckedIconfont}
      </Tiq>
      <Primitive.Indicator>
        <Tiq size={size}>{checkedIconfont}</Tiq>
      </Primitive.Indicator>
    </Primitive.Item>
  )
}
