import dayjs from 'dayjs'
import type { Timestamp } from 'kivo-shared/api/envelope.ts'

// Local times, with English month names in every language. What is no time has no text.

const format = (pattern: string) => (time: Timestamp) => {
  const date = dayjs(Number(time))
  return date.isValid() ? date.format(pattern) : ''
}

export const formatNoteItemTime = format('MMM D, YYYY')
export const formatNoteDetailTime = format('MM/DD/YYYY HH:mm')
export const formatFolderCreateTime = format('MM/DD HH:mm')
export const formatNoteName = format('MMDDYYYY_HHmmss')

/** The length of a recording that is being made: "03:07", "60:00" for an hour. */
export function formatMsToMmSs(milliseconds: number): string {
  const seconds = Math.floor(milliseconds / 1000)
  return [Math.floor(seconds / 60), seconds % 60]
    .map((value) => String(value).padStart(2, '0'))
    .join(':')
}
