import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { NoteTab } from 'kivo-shared/note-enums.ts'
import { SummaryRCode } from 'kivo-shared/result-codes.ts'
import { useState, type ReactNode } from 'react'
import { lateDialog } from '../../components/late-dialog.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { CopyButton } from '../../note/copy-button.tsx'
import { IconButton } from '../../note/icon-button.tsx'
import { isNoteReady, isProcessedTextReady } from '../../note/readiness.ts'
import { getNoteStore, type NoteState } from '../../note/store.ts'
import { NoteTabWrapper } from '../../note/tabs/note-tab-wrapper.tsx'
import { useNote, useOpenNoteId } from '../../note/use-note.ts'

const AISummaryEditDialog = lateDialog(
  () => import('./ai-summary-edit-dialog.tsx'),
  'AISummaryEditDialog',
)
const TranscriptionEditDialog = lateDialog(
  () => import('./transcription-edit-dialog.tsx'),
  'TranscriptionEditDialog',
)

interface NoteTabWrapperWithEditProps {
  isCompleted: boolean
  disabledAISummary?: boolean
  summaryContent: ReactNode
  transcriptionsContent: ReactNode
}

/** The tabs of one's own note: what they show can be edited and copied. */
export function NoteTabWrapperWithEdit({ isCompleted, ...content }: NoteTabWrapperWithEditProps) {
  const { t } = useIntl()
  const noteId = useOpenNoteId()
  const tab = useNote((state) => state.selectedNoteTab)
  const [editing, setEditing] = useState<NoteTab | null>(null)

  const isSummary = tab === NoteTab.AISummary
  const text = useNote(isSummary ? summaryTextOf : transcriptOf)
  const isSummaryReady = useNote(
    (state) =>
      state.summaryRCode === SummaryRCode.Success &&
      isNoteReady(state) &&
      isProcessedTextReady(state),
  )
  const isTranscriptReady = useNote(isNoteReady) && isCompleted && text !== ''
  const canEdit = isSummary ? isSummaryReady : isTranscriptReady
  const close = () => setEditing(null)

  return (
    <>
      <NoteTabWrapper
        value={tab}
        onValueChange={(selectedNoteTab) => getNoteStore(noteId).setState({ selectedNoteTab })}
        actionBar={
          <>
            <IconButton
              iconfont={Iconfonts.Edit}
              label={t('kivo_common_edit')}
              disabled={!canEdit}
              onClick={() => setEditing(tab)}
            />
            <CopyButton copyText={text} disabled={!canEdit || text === ''} />
          </>
        }
        {...content}
      />
      <AISummaryEditDialog open={editing === NoteTab.AISummary} onOpenChange={close} />
      <TranscriptionEditDialog open={editing === NoteTab.Transcriptions} onOpenChange={close} />
    </>
  )
}

/** A newer summary has its text in blocks; only its bodies are running text. */
function summaryTextOf({ summary }: NoteState): string {
  if (summary?.summaryText) return summary.summaryText
  return (summary?.summaryElements ?? [])
    .flatMap((element) => (element.type === '0' ? element.data.content : []))
    .join('\n\n')
}

const transcripts = new WeakMap<object, string>()

/** Joined once for each transcript, since every change of the note asks for it. */
function transcriptOf({ note }: NoteState): string {
  const segments = note?.splitSectionContentResults
  if (!segments) return ''
  let text = transcripts.get(segments)
  if (text === undefined) {
    text = segments
      .map(({ sectionText }) => sectionText)
      .filter(Boolean)
      .join('\n')
    transcripts.set(segments, text)
  }
  return text
}
