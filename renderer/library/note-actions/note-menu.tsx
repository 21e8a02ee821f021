import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuTrigger,
} from 'kivo-components/dropdown-menu.tsx'
import { Button } from 'kivo-design/button.tsx'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import { MenuRows, type MenuRow } from '../../components/menu-rows.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { openNoteDialog, type NoteCallbacks, type NoteTarget } from './store.ts'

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
    openNoteDialog(dialog, note, callbacks)

  if (isLimited) return [{ text: 'kivo_common_delete', action: open('delete'), isDanger: true }]
  return [
    { text: 'kivo_dashboard_0_1_0_move_to_folder_option', action: open('move') },
    { text: 'kivo_common_rename', action: open('rename') },
    { text: 'kivo_dashboard_0_1_0_move_to_trash', action: open('trash'), isDanger: true },
  ]
}

interface NoteMenuButtonProps {
  rows: readonly MenuRow[]
  className?: string
}

/** The button with the three dots. */
export function NoteMenuButton({ rows, className }: NoteMenuButtonProps) {
  const { t } = useIntl()
  return (
    <DropdownMenu modal={false}>
      <DropdownMenuTrigger asChild>
        <Button
          variant="custom"
          size="custom"
          aria-label={t('kivo_common_more')}
          className={className}
        >
          <Tiq size={20}>{Iconfonts.More}</Tiq>
        </Button>
      </DropdownMenuTrigger>
      <DropdownMenuContent align="end">
        <MenuRows rows={rows} Item={DropdownMenuItem} />
      </DropdownMenuContent>
    </DropdownMenu>
  )
}
