import type { Button } from 'kivo-design/button.tsx'
import { useState, type ComponentProps, type MouseEvent, type ReactNode } from 'react'
import {
  AlertDialog,
  AlertDialogAction,
  AlertDialogCancel,
  AlertDialogContent,
  AlertDialogDescription,
  AlertDialogFooter,
  AlertDialogHeader,
  AlertDialogTitle,
} from './alert-dialog.tsx'
import { useKivoIntl } from './host-contexts.tsx'

interface ConfirmDialogProps {
  open: boolean
  onOpenChange: (open: boolean) => void
  title: ReactNode
  description?: ReactNode
  confirmText: ReactNode
  /** "Cancel" unless given. */
  cancelText?: ReactNode
  variant?: ComponentProps<typeof Button>['variant']
  confirmDisabled?: boolean
  /** Closes the dialog when it is done, unless it answers false. A promise keeps it busy till then. */
  onConfirm: () => void | boolean | Promise<void | boolean>
}

/** One question with two answers; while the confirmed action runs, it can't be left. */
export function ConfirmDialog({
  open,
  onOpenChange,
  title,
  description,
  confirmText,
  cancelText,
  variant,
  confirmDisabled,
  onConfirm,
}: ConfirmDialogProps) {
  const { t } = useKivoIntl()
  const [isBusy, setIsBusy] = useState(false)

  const close = (answer: void | boolean) => {
    if (answer !== false) onOpenChange(false)
  }
  const confirm = (event: MouseEvent) => {
    event.preventDefault()
    const answer = onConfirm()
    if (!(answer instanceof Promise)) return close(answer)

    setIsBusy(true)
    void answer.then(close).finally(() => setIsBusy(false))
  }

  return (
    <AlertDialog open={open} onOpenChange={(next) => !isBusy && onOpenChange(next)}>
      <AlertDialogContent>
        <AlertDialogHeader>
          <AlertDialogTitle>{title}</AlertDialogTitle>
          {description && <AlertDialogDescription>{description}</AlertDialogDescription>}
        </AlertDialogHeader>
        <AlertDialogFooter>
          <AlertDialogCancel disabled={isBusy}>
            {cancelText ?? t('kivo_common_cancel')}
          </AlertDialogCancel>
          <AlertDialogAction
            variant={variant}
            loading={isBusy}
            disabled={isBusy || confirmDisabled}
            onClick={confirm}
          >
            {confirmText}
          </AlertDialogAction>
        </AlertDialogFooter>
      </AlertDialogContent>
    </AlertDialog>
  )
}
