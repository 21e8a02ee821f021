import { cn } from 'kivo-design/cn.ts'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import type { ReactNode } from 'react'
import { toast } from 'sonner'
import { useKivoIntl } from './host-contexts.tsx'

export type ToastKind = 'success' | 'error' | 'warning'

export interface ToastAction {
  label: ReactNode
  onClick: () => void
}

interface ToastBoxProps {
  id: string | number
  type?: ToastKind
  title: ReactNode
  description?: ReactNode
  action?: ToastAction
}

const marks: Record<ToastKind, { glyph: string; color: string }> = {
  success: { glyph: Iconfonts.YesSurface, color: 'text-success' },
  error: { glyph: Iconfonts.NoSurface, color: 'text-danger' },
  warning: { glyph: Iconfonts.WarningSurface, color: 'text-warning' },
}

/** The card that every toast shows. */
export function ToastBox({ id, type, title, description, action }: ToastBoxProps) {
  const mark = type && marks[type]
  return (
    <div className="pointer-events-auto flex h-full min-h-[54px] w-full md:w-[388px]">
      <div
        className={cn(
          'relative flex min-w-0 flex-1 items-center gap-3 rounded-md border bg-surface px-4 py-3 shadow-float',
          // In a closed stack only the edges of the cards below the first one show.
          '*:in-[[data-front=false][data-expanded=false]]:opacity-0',
        )}
      >
        {mark && (
          <Tiq size={20} className={cn('shrink-0', mark.color)}>
            {mark.glyph}
          </Tiq>
        )}
        <div className="min-w-0 flex-1 hyphens-long">
          <div className="type-title-14 text-ink-strong">{title}</div>
          {description && <div className="mt-1 type-caption-14 text-ink-muted">{description}</div>}
        </div>
        {action && (
          <button
            type="button"
            className="h-[26px] shrink-0 rounded-sm bg-action px-2 type-caption-12 text-white hover:opacity-80 active:opacity-60"
            onClick={() => {
              action.onClick()
              toast.dismiss(id)
            }}
          >
            {action.label}
          </button>
        )}
        <CloseButton id={id} onCorner={Boolean(action)} />
      </div>
    </div>
  )
}

function CloseButton({ id, onCorner }: { id: string | number; onCorner: boolean }) {
  const { t } = useKivoIntl()
  return (
    <button
      type="button"
      aria-label={t('kivo_dashboard_0_1_0_close')}
      className={cn(
        'flex rounded-sm text-ink-faint hover:text-ink active:text-ink-muted',
        onCorner ? 'absolute -top-2 -right-2' : 'relative shrink-0 after:absolute after:-inset-2',
      )}
      onClick={() => toast.dismiss(id)}
    >
      {onCorner ? <Tiq size={20}>{Iconfonts.NoSurface}</Tiq> : <Tiq size={16}>{Iconfonts.No}</Tiq>}
    </button>
  )
}
