import {
  AlertDialog,
  AlertDialogAction,
  AlertDialogContent,
  AlertDialogDescription,
  AlertDialogFooter,
  AlertDialogHeader,
  AlertDialogTitle,
} from 'kivo-components/alert-dialog.tsx'
import { emitAuthInvalidated } from 'kivo-shared/event-bus.ts'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { useModalsStore } from '../../stores/modals-store.ts'

/** Shown when the account has signed in elsewhere: this session is over, so the only way is on. */
export function AccountKickDialog() {
  const { t } = useIntl()
  const isOpen = useModalsStore((state) => state.isOpenAccountKickDialog)
  const updateIsOpen = useModalsStore((state) => state.updateIsOpenAccountKickDialog)

  return (
    <AlertDialog open={isOpen} onOpenChange={updateIsOpen}>
      <AlertDialogContent onEscapeKeyDown={(event) => event.preventDefault()}>
        <AlertDialogHeader>
          <AlertDialogTitle>
            {t('kivo_dashboard_0_1_0_signed_in_on_another_device_title')}
          </AlertDialogTitle>
          <AlertDialogDescription>
            {t('kivo_dashboard_0_1_0_signed_in_on_another_device_desc')}
          </AlertDialogDescription>
        </AlertDialogHeader>
        <AlertDialogFooter>
          <AlertDialogAction onClick={() => emitAuthInvalidated('401')}>
            {t('kivo_dashboard_0_1_0_sign_in_again')}
          </AlertDialogAction>
        </AlertDialogFooter>
      </AlertDialogContent>
    </AlertDialog>
  )
}
