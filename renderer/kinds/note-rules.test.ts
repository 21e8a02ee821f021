import { MeetingStatus, NoteShareStatus, NoteSource, TaskType } from 'kivo-shared/note-enums.ts'
import { expect, test } from 'vitest'
import { resolveNoteIconType } from './note-icon.ts'
import { getNoteHref, hasNoteMenu, isMenuLimited, isNoteMovable } from './note-rules.ts'

test.each([
  ['Recording', { hasMenu: false, isLimited: false, isMovable: true }],
  ['Waiting', { hasMenu: false, isLimited: false, isMovable: true }],
  ['JoinFailed', { hasMenu: true, isLimited: true, isMovable: false }],
  ['Asring', { hasMenu: true, isLimited: false, isMovable: true }],
  ['Completed', { hasMenu: true, isLimited: false, isMovable: true }],
] as const)('what can be done with a meeting in the state %s', (state, expected) => {
  const meeting = { taskType: TaskType.Meeting, taskStatus: MeetingStatus[state] }
  expect({
    hasMenu: hasNoteMenu(meeting),
    isLimited: isMenuLimited(meeting.taskType, meeting.taskStatus),
    isMovable: isNoteMovable(meeting),
  }).toEqual(expected)
})

test.each([
  [NoteShareStatus.SharedOut, 'c', true, '/dashboard/note/7'],
  [NoteShareStatus.Shared, 'c', false, '/dashboard/shared/c'],
  [NoteShareStatus.Shared, undefined, false, '/dashboard/note/7'],
])(
  'a note with share status %s and collection %s is movable: %s, and opens at %s',
  (shareStatus, collectId, isMovable, href) => {
    const note = { noteId: '7', taskType: TaskType.Audio, taskStatus: 3, shareStatus, collectId }
    expect(isNoteMovable(note)).toBe(isMovable)
    expect(getNoteHref(note)).toBe(href)
  },
)

test.each([
  [TaskType.Audio, '.mp3', {}, 'audio'],
  [TaskType.Audio, '.m4a', { noteSource: NoteSource.Watch }, 'watch'],
  [TaskType.Document, '.pdf', { isSample: true }, 'audio'],
  [TaskType.Document, '.docx', {}, 'word'],
  [TaskType.Document, '.txt', {}, 'txt'],
  [TaskType.Document, '.doc', {}, 'pdf'],
  [TaskType.YouTube, '', {}, 'youtube'],
])('task type %s with "%s" and %j has the icon %s', (taskType, noteType, more, icon) => {
  const note = { taskType, noteType, noteSource: NoteSource.LocalImport, ...more }
  expect(resolveNoteIconType(note)).toBe(icon)
})
