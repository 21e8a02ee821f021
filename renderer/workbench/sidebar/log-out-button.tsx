import { Button } from 'kivo-design/button.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { logOutEntry } from './menu-entries.tsx'

export function LogOutButton({ className }: { className?: string }) {
  const { t } = useIntl()
  return (
    <Button
      variant="dangerous"
      className={className}
      onClick={() => {
        logOutEntry.event?.()
        logOutEntry.action()
      }}
    >
      {t(logOutEntry.text)}
    </Button>
  )
}
