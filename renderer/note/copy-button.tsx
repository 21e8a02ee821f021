import { IconButton } from 'kivo-components/icon-button.tsx'
import { toast } from 'kivo-components/toast.tsx'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { useIntl } from '../i18n/i18n-provider.tsx'
import { asyncCopyToClipboard } from '../lib/clipboard.ts'

interface CopyButtonProps {
  copyText: string
  disabled?: boolean
}

export function CopyButton({ copyText, disabled }: CopyButtonProps) {
  const { t } = useIntl()

  async function copy() {
    if (!copyText) return
    try {
      await asyncCopyToClipboard(Promise.resolve(copyText))
      toast.success(t('kivo_dashboard_0_1_0_copied_to_clipboard'))
    } catch {
      // The browser refused: there is nothing that the user could do about it.
    }
  }

  return (
    <IconButton
      glyph={Iconfonts.Copy}
      aria-label={t('kivo_fe_repo_copy')}
      disabled={disabled}
      onClick={() => void copy()}
    />
  )
}
