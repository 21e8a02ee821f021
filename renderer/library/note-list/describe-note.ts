import type { NoteListEntry } from 'kivo-shared/api/library.ts'
import type { AppIntl } from '../../i18n/i18n-provider.tsx'
import { formatNoteItemTime } from '../../lib/format/dates.ts'
import { formatDurationToLargestUnit } from '../../lib/format/durations.ts'
import { formatMBSize, formatNoteType } from '../../lib/format/files.ts'

/** Like "Mar 4, 2026", "mp3", "1.5MB" and "12 mins". */
export function describeNote(note: NoteListEntry, t: AppIntl['t']) {
  const size = Number(note.noteSize)
  const seconds = Number(note.noteLength)
  return [
    formatNoteItemTime(note.noteCreateTime),
    formatNoteType(note.noteType),
    size > 0 && formatMBSize(size),
    seconds > 0 && formatDurationToLargestUnit(seconds, t),
  ]
}
