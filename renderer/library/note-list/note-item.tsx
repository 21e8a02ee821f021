import { NavLink } from 'kivo-components/nav-link.tsx'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import type { NoteListEntry } from 'kivo-shared/api/library.ts'
import { MeetingStatus, TaskType } from 'kivo-shared/note-enums.ts'
import { memo } from 'react'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { confirmNavigationIfGuarded } from '../../stores/navigation-guard-store.ts'
import { getNoteTypeIcon, resolveNoteIconType } from '../note-icon.ts'
import { getNoteHref } from '../note-rules.ts'
import { describeNote } from './describe-note.ts'
import { renderNoteExtractStatus } from './note-extract-status.tsx'
import { SharedTag } from './shared-tag.tsx'

interface NoteItemProps {
  note: NoteListEntry
  showFolderName?: boolean
}

/** One note of a list; the whole card is the link to it. */
export const NoteItem = memo(function NoteItem({ note, showFolderName }: NoteItemProps) {
  const { t } = useIntl()
  const icon = getNoteTypeIcon(resolveNoteIconType(note))
  const isLive = note.taskType === TaskType.Meeting && note.taskStatus === MeetingStatus.Recording

  return (
    <div className="relative flex items-center rounded-2xl border bg-surface">
      <div className="flex w-14 shrink-0 justify-center md:w-22">
        <Tiq size={30} className={icon.className}>
          {icon.iconfont}
        </Tiq>
      </div>
      <div className="min-w-0 flex-1 py-3 pr-4 md:py-4.5">
        <div className="flex items-center gap-2">
          {isLive && <LiveBadge />}
          <NavLink
            href={getNoteHref(note)}
            onNavigateGuard={confirmNavigationIfGuarded}
            className="truncate type-title-16 after:absolute after:inset-0"
          >
            {note.noteName}
          </NavLink>
        </div>
        <div className="mt-1 flex items-center gap-4 type-caption-14 text-ink-muted">
          <span className="truncate">{describeNote(note, t)}</span>
          {showFolderName && note.folderId && note.folderName && (
            <span className="inline-flex min-w-0 items-center gap-1.5">
              <Tiq size={14}>{Iconfonts.Folder3Line}</Tiq>
              <span className="truncate">{note.folderName}</span>
            </span>
          )}
          <SharedTag shareStatus={note.shareStatus} />
        </div>
        {renderNoteExtractStatus(note, t)}
      </div>
    </div>
  )
})

function LiveBadge() {
  const { t } = useIntl()
  return (
    <span className="inline-flex items-center gap-1 rounded-sm bg-danger-tint px-1.5 py-0.5 type-caption-12 text-danger-deep">
      <Tiq size={8}>{Iconfonts.OnlinePoint}</Tiq>
      {t('kivo_dashboard_0_1_0_live')}
    </span>
  )
}
