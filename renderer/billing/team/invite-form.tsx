import { Input } from 'kivo-components/input.tsx'
import { Label } from 'kivo-components/label.tsx'
import { Button } from 'kivo-design/button.tsx'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import { useId, useState, type SyntheticEvent } from 'react'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { inviteTeamMember } from './actions.ts'

export function InviteForm() {
  const { t } = useIntl()
  const id = useId()
  const [email, setEmail] = useState('')
  const [fault, setFault] = useState('')
  const [isInviting, setIsInviting] = useState(false)

  async function invite(event: SyntheticEvent) {
    event.preventDefault()
    setIsInviting(true)
    const answer = await inviteTeamMember(email)
    setIsInviting(false)
    setFault(typeof answer === 'string' ? answer : '')
    if (answer === true) setEmail('')
  }

  return (
    <form className="flex flex-col gap-2" onSubmit={(event) => void invite(event)}>
      <Label htmlFor={id} className="text-ink-muted">
        {t('kivo_dashboard_0_1_0_invite_team')}
      </Label>
      <div className="flex gap-2">
        <Input
          id={id}
          inputMode="email"
          autoComplete="off"
          spellCheck={false}
          className="min-w-0 flex-1"
          placeholder={t('kivo_dashboard_0_1_0_enter_email_address')}
          aria-invalid={Boolean(fault)}
          aria-describedby={`${id}-fault`}
          readOnly={isInviting}
          value={email}
          onChange={({ target }) => {
            setEmail(target.value)
            setFault('')
          }}
        />
        <Button
          type="submit"
          className="h-11 md:h-11"
          loading={isInviting}
          disabled={isInviting || !email.trim()}
        >
          {t('kivo_dashboard_0_1_0_invite')}
        </Button>
      </div>
      <p
        id={`${id}-fault`}
        role="alert"
        // Keeps space for one line, so that nothing below moves.
        className="-mt-0.5 -mb-3 flex min-h-4 gap-1 type-caption-12 text-danger"
      >
        {fault && (
          <>
            <Tiq size={14} className="mt-px shrink-0">
              {Iconfonts.WarningSurface}
            </Tiq>
            {fault}
          </>
        )}
      </p>
    </form>
  )
}
