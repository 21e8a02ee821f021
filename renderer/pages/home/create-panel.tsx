import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { useState, type ComponentType } from 'react'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import type { MessageKey } from '../../i18n/message-key.ts'
import { ActionButton } from './action-button.tsx'
import { requestCreation, type CreateAction } from './create-actions.ts'

interface CreateDialogProps {
  open: boolean
  onOpenChange: (open: boolean) => void
}

interface CreateEntry {
  action: CreateAction
  id?: string
  iconfont: string
  iconfontClassName: string
  title: MessageKey
  description: MessageKey
  /** Without one the button can't be pressed. */
  Dialog?: ComponentType<CreateDialogProps>
}

const blue = 'bg-brand-tint text-brand'
const red = 'bg-danger-tint text-danger'

const entries: readonly CreateEntry[] = [
  {
    action: 'record',
    id: 'dashboard-record-audio',
    iconfont: Iconfonts.Micon,
    iconfontClassName: blue,
    title: 'kivo_dashboard_0_1_0_record_audio',
    description: 'kivo_dashboard_0_1_0_record_audio_desc',
  },
  {
    action: 'upload',
    id: 'dashboard-upload-audio',
    iconfont: Iconfonts.UploadSur,
    iconfontClassName: blue,
    title: 'kivo_dashboard_0_1_0_upload_audio',
    description: 'kivo_dashboard_0_1_0_upload_audio_desc',
  },
  {
    action: 'meeting',
    iconfont: Iconfonts.RobotoSurface,
    iconfontClassName: blue,
    title: 'kivo_dashboard_0_1_0_record_online_meeting',
    description: 'kivo_dashboard_0_1_0_record_online_meeting_desc',
  },
  {
    action: 'youtube',
    iconfont: Iconfonts.Youtube,
    iconfontClassName: red,
    title: 'kivo_dashboard_0_1_0_transcribe_youtube',
    description: 'kivo_dashboard_0_1_0_transcribe_youtube_desc',
  },
]

/** The four ways to make a note, each with its dialog. */
export function CreatePanel() {
  const { t } = useIntl()
  const [opened, setOpened] = useState<CreateAction | null>(null)

  return (
    <div className="grid gap-3 md:grid-cols-2 md:@2xl:grid-cols-4 @4xl:gap-4">
      {entries.map(({ action, title, description, Dialog, ...look }) => (
        <ActionButton
          key={action}
          title={t(title)}
          description={t(description)}
          disabled={!Dialog}
          onClick={() => requestCreation(action) && setOpened(action)}
          {...look}
        />
      ))}
      {entries.map(
        ({ action, Dialog }) =>
          Dialog && (
            <Dialog
              key={action}
              open={opened === action}
              onOpenChange={(open) => setOpened(open ? action : null)}
            />
          ),
      )}
    </div>
  )
}
