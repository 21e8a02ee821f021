import {
  HoverCard,
  HoverCardClose,
  HoverCardContent,
  HoverCardTrigger,
} from 'kivo-components/hover-card.tsx'
import { fileSource } from 'kivo-shared/analytics/adapter.ts'
import { AC2025081201, AC2025081203 } from 'kivo-shared/analytics/note-tools-events.ts'
import { useId, useState, type ComponentType } from 'react'
import { lateDialog, type DialogProps } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import type { MessageKey } from '../../i18n/message-key.ts'
import { assetUrl } from '../../lib/env.ts'
import { ToolButton, type ToolProps } from './tool-button.tsx'

interface Entry {
  text: MessageKey
  event: typeof AC2025081201
  Dialog: ComponentType<DialogProps>
}

const entries: readonly Entry[] = [
  {
    text: 'kivo_dashboard_0_1_0_translation',
    event: AC2025081201,
    Dialog: lateDialog(() => import('../translation/translation-dialog.tsx'), 'TranslationDialog'),
  },
  {
    text: 'kivo_common_regenerate',
    event: AC2025081203,
    Dialog: lateDialog(() => import('../regenerate/regenerate-dialog.tsx'), 'RegenerateDialog'),
  },
]

/** The tools that are needed less often. */
export function MoreTool({ note, isReady }: ToolProps) {
  const { t } = useIntl()
  const id = useId()
  const [opened, setOpened] = useState<Entry | null>(null)

  return (
    <>
      <HoverCard>
        <HoverCardTrigger id={id} disabled={!isReady}>
          <ToolButton iconUrl={assetUrl('images/toolbar-more.svg')}>
            {t('kivo_common_more')}
          </ToolButton>
        </HoverCardTrigger>
        <HoverCardContent
          align="start"
          sideOffset={8}
          aria-labelledby={id}
          className="flex min-w-45 flex-col p-[5px]"
        >
          {entries.map((entry) => (
            <HoverCardClose
              key={entry.text}
              disabled={!isReady}
              className="rounded-md px-3 py-2.5 text-start type-caption-14 select-none enabled:hover:bg-fill-soft enabled:active:bg-fill disabled:opacity-50"
              onClick={() => {
                entry.event(note.noteId, fileSource(note.noteSourceType))
                setOpened(entry)
              }}
            >
              {t(entry.text)}
            </HoverCardClose>
          ))}
        </HoverCardContent>
      </HoverCard>
      {entries.map((entry) => (
        <entry.Dialog
          key={entry.text}
          open={opened === entry}
          onOpenChange={(open) => setOpened(open ? entry : null)}
        />
      ))}
    </>
  )
}
