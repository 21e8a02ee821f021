import { fileSource } from 'kivo-shared/analytics/adapter.ts'
import { AC2025022743 } from 'kivo-shared/analytics/note-tools-events.ts'
import { useState } from 'react'
import { lateDialog } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { assetUrl } from '../../lib/env.ts'
import { hasSummary } from '../../note/readiness.ts'
import { useNote } from '../../note/use-note.ts'
import { ToolButton, type ToolProps } from '../toolbar/tool-button.tsx'

const MoreTemplateDialog = lateDialog(
  () => import('./more-template-dialog.tsx'),
  'MoreTemplateDialog',
)

export function MoreTemplatesTool({ note, isReady }: ToolProps) {
  const { t } = useIntl()
  const [isOpen, setIsOpen] = useState(false)
  const isSummarised = useNote(hasSummary)

  return (
    <>
      <ToolButton
        iconUrl={assetUrl('images/toolbar-ai-templates.svg')}
        active={isOpen}
        disabled={!isReady || !isSummarised}
        onClick={() => {
          AC2025022743(note.noteId, fileSource(note.noteSourceType))
          setIsOpen(true)
        }}
      >
        {t('kivo_dashboard_0_1_0_more_templates')}
      </ToolButton>
      <MoreTemplateDialog open={isOpen} onOpenChange={setIsOpen} />
    </>
  )
}
