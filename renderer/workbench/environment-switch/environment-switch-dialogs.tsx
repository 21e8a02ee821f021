import {
  AlertDialog,
  AlertDialogAction,
  AlertDialogCancel,
  AlertDialogContent,
  AlertDialogDescription,
  AlertDialogFooter,
  AlertDialogHeader,
  AlertDialogTitle,
} from 'kivo-components/alert-dialog.tsx'
import { ENVIRONMENT_LABELS } from '../../../bridge/api.ts'
import { useEnvironmentSwitchStore } from '../../stores/environment-switch-store.ts'

/** Only developers see these, in one language. */
export function EnvironmentSwitchDialogs() {
  return (
    <>
      <SwitchConfirmDialog />
      <BusyBlockDialog />
    </>
  )
}

function SwitchConfirmDialog() {
  const { confirmOpen, pendingTarget, cancel, confirm } = useEnvironmentSwitchStore()
  return (
    <AlertDialog open={confirmOpen} onOpenChange={cancel}>
      <AlertDialogContent>
        <AlertDialogHeader>
          <AlertDialogTitle>切换环境</AlertDialogTitle>
          <AlertDialogDescription>
            {pendingTarget && `切换到「${ENVIRONMENT_LABELS[pendingTarget]}」将重启应用`}
          </AlertDialogDescription>
        </AlertDialogHeader>
        <AlertDialogFooter>
          <AlertDialogCancel>取消</AlertDialogCancel>
          <AlertDialogAction onClick={() => void confirm()}>确认切换</AlertDialogAction>
        </AlertDialogFooter>
      </AlertDialogContent>
    </AlertDialog>
  )
}

function BusyBlockDialog() {
  const { busyBlockOpen, dismissBusyBlock } = useEnvironmentSwitchStore()
  return (
    <AlertDialog open={busyBlockOpen} onOpenChange={dismissBusyBlock}>
      <AlertDialogContent>
        <AlertDialogHeader>
          <AlertDialogTitle>暂时无法切换环境</AlertDialogTitle>
          <AlertDialogDescription>正在录音/上传，结束后才能切换环境</AlertDialogDescription>
        </AlertDialogHeader>
        <AlertDialogFooter>
          <AlertDialogAction>知道了</AlertDialogAction>
        </AlertDialogFooter>
      </AlertDialogContent>
    </AlertDialog>
  )
}
