import type { MenuRow } from '../../components/menu-rows.tsx'
import { openNoteDialog } from './note-dialogs.tsx'
import type { NoteCallbacks, NoteTarget } from './note-target.ts'

/**
 * What can be done with one's own note. `isLimited`: a meeting that was never recorded leaves a note
 * that can only be deleted, for good.
 */
export function noteMenuRows(
  note: NoteTarget,
  isLimited: boolean,
  callbacks?: NoteCallbacks,
): readonly MenuRow[] {
  const open = (dialog: Parameters<typeof openNoteDialog>[0]) => () =>
    openNoteDialog(dialog, { note, callbacks })

  if (isLimited) return [{ text: 'kivo_common_delete', action: open('delete'), isDanger: true }]
  return [
    { text: 'kivo_dashboard_0_1_0_move_to_folder_option', action: open('move') },
    { text: 'kivo_common_rename', action: open('rename') },
    { text: 'kivo_dashboard_0_1_0_move_to_trash', action: open('trash'), isDanger: true },
  ]
}

/** What can be done with a note that somebody else shared. */
export const sharedNoteMenuRows = (
  note: NoteTarget,
  callbacks?: NoteCallbacks,
): readonly MenuRow[] => [
  {
    text: 'kivo_common_delete',
    action: () => openNoteDialog('uncollect', { note, callbacks }),
    isDanger: true,
  },
]
