import { CutText } from 'kivo-components/cut-text.tsx'
import { NavLink } from 'kivo-components/nav-link.tsx'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import { analyticsSampleClick } from 'kivo-shared/analytics/marketing.ts'
import type { NoteListEntry } from 'kivo-shared/api/library.ts'
import { MeetingStatus, NoteShareStatus, TaskType } from 'kivo-shared/note-enums.ts'
import { memo, useMemo } from 'react'
import { Facts } from '../../components/facts.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { confirmNavigationIfGuarded } from '../../stores/navigation-guard-store.ts'
import { getNoteTypeIcon, resolveNoteIconType } from '../note-icon.ts'
import { noteMenuRows, NoteMenuButton } from '../note-actions/note-menu.tsx'
import { getNoteHref, hasNoteMenu, isMenuLimited } from '../note-rules.ts'
import { describeNote } from './describe-note.ts'
import { NoteContextMenu } from './note-context-menu.tsx'
import { renderNoteExtractStatus } from './note-extract-status.tsx'
import { SharedTag } from './shared-tag.tsx'

interface NoteItemProps {
  note: NoteListEntry
  showFolderName?: boolean
}

/** One note of a list; the whole card is the link to it. */
export const NoteItem = memo(function NoteItem({ note, showFolderName }: NoteItemProps) {
  const { t } = useIntl()
  const href = getNoteHref(note)
  const icon = getNoteTypeIcon(resolveNoteIconType(note))
  const rows = useMemo(() => menuRowsOf(note), [note])
  const isLive = note.taskType === TaskType.Meeting && note.taskStatus === MeetingStatus.Recording

  const card = (
    <div className="relative flex min-h-15 items-center rounded-2xl border bg-surface transition select-none hover:border-brand/40 hover:shadow-glow has-[a:active]:border-brand/40 has-[a:active]:bg-brand-tint/50 md:min-h-[79px]">
      <div className="flex w-14 shrink-0 justify-center md:w-22.5">
        <Tiq size={30} className={icon.className}>
          {icon.iconfont}
        </Tiq>
      </div>
      <div className="min-w-0 flex-1 space-y-0.5 py-2 pr-4 md:space-y-1 md:py-4">
        <div className="flex items-center gap-2">
          {isLive && <LiveBadge />}
          <NavLink
            href={href}
            onNavigateGuard={confirmNavigationIfGuarded}
            onClick={note.isSample ? analyticsSampleClick : undefined}
            className="min-w-0 scroll-mt-(--list-top) scroll-mb-4 type-title-16-700 outline-none after:absolute after:inset-0 after:rounded-2xl focus-visible:after:outline-2 focus-visible:after:outline-offset-2 focus-visible:after:outline-brand"
          >
            {/* Above the link's own area, to show the whole name when it is pointed at. */}
            <CutText className="relative z-1">{note.noteName}</CutText>
          </NavLink>
          {rows.length > 0 && (
            <NoteMenuButton
              rows={rows}
              className="relative ml-auto rounded-md text-ink-muted transition-colors after:absolute after:-inset-2 hover:text-ink data-[state=open]:text-ink max-md:hidden"
            />
          )}
        </div>
        <div className="flex items-center gap-x-4 type-caption-14 text-ink-muted max-md:h-[1lh] max-md:flex-wrap max-md:overflow-hidden">
          <span className="truncate">
            <Facts facts={describeNote(note, t)} />
          </span>
          {showFolderName && note.folderId && note.folderName && (
            <span className="inline-flex min-w-0 shrink-9999 items-center gap-1.5 overflow-hidden max-md:order-last">
              <Tiq size={14}>{Iconfonts.Folder3Line}</Tiq>
              <CutText>{note.folderName}</CutText>
            </span>
          )}
          <SharedTag shareStatus={note.shareStatus} />
        </div>
        {renderNoteExtractStatus(note, t)}
      </div>
    </div>
  )
  if (!hasNoteMenu(note)) return card
  return (
    <NoteContextMenu href={href} rows={rows}>
      {card}
    </NoteContextMenu>
  )
})

function menuRowsOf(note: NoteListEntry) {
  const isOwn = note.shareStatus !== NoteShareStatus.Shared
  if (!isOwn || !hasNoteMenu(note)) return []
  return noteMenuRows(note, isMenuLimited(note.taskType, note.taskStatus))
}

function LiveBadge() {
  const { t } = useIntl()
  return (
    <span className="inline-flex shrink-0 items-center gap-0.5 rounded-md bg-danger-tint py-0.5 pr-1.5 pl-1 type-caption-12 font-bold tracking-wide text-danger-deep">
      <Tiq size={12}>{Iconfonts.OnlinePoint}</Tiq>
      {t('kivo_dashboard_0_1_0_live')}
    </span>
  )
}
