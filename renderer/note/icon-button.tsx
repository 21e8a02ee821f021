import { Button } from 'kivo-design/button.tsx'
import { Tiq } from 'kivo-design/tiq.tsx'
import type { ComponentProps } from 'react'

interface IconButtonProps extends ComponentProps<typeof Button> {
  iconfont: string
  /** For screen readers, and for whoever points at it. */
  label: string
}

/** A quiet button that is only its picture. */
export function IconButton({ iconfont, label, ...props }: IconButtonProps) {
  return (
    <Button
      variant="custom"
      size="custom"
      aria-label={label}
      title={label}
      className="relative size-5 rounded-sm text-ink-strong after:absolute after:-inset-2"
      {...props}
    >
      <Tiq size={20}>{iconfont}</Tiq>
    </Button>
  )
}
