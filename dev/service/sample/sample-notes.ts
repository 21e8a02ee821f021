import { MeetingStatus, NoteSource, SpeakerType, TaskType } from 'kivo-shared/note-enums.ts'
import {
  addNote,
  createLibrary,
  type Library,
  type NewNote,
  nextId,
  type Note,
  ownerIdIn,
} from '../library-state.ts'
import { completed } from '../processing.ts'
import { summarise } from '../summaries.ts'
import { transcribe, transcriptOf } from '../transcripts.ts'
import type { Content } from './content/content.ts'

const HOUR_MS = 60 * 60 * 1000
export const DAY = 24
const BYTES_A_SECOND = 16_000

const VIDEO = 'https://www.youtube.com/embed/aqz-KE-bpKQ'
const MEETING_LINK = 'https://meet.studionord.example/planning'

export type Kind = Pick<NewNote, 'taskType' | 'source' | 'fileType'>

export const recording = {
  taskType: TaskType.Audio,
  source: NoteSource.LocalRecording,
  fileType: '.wav',
}
export const sound = { taskType: TaskType.Audio, source: NoteSource.LocalImport, fileType: '.mp3' }
export const watch = { taskType: TaskType.Audio, source: NoteSource.Watch, fileType: '.m4a' }
export const pdf = { taskType: TaskType.Document, source: NoteSource.LocalImport, fileType: '.pdf' }
export const word = { ...pdf, fileType: '.docx' }
export const plain = { ...pdf, fileType: '.txt' }
export const image = { taskType: TaskType.Image, source: NoteSource.Image, fileType: '.png' }
export const video = { taskType: TaskType.YouTube, source: NoteSource.YouTube }
export const meeting = { taskType: TaskType.Meeting, source: NoteSource.Meeting }

/** The age is in hours. The size is in minutes, or in kilobytes for a document or picture. */
export type Done = [
  kind: Kind,
  name: string,
  age: number,
  size: number,
  content: Content,
  folder?: string,
]
/** With `coming`, the note is still being processed, and gets this content while the service runs. */
export type Undone = [kind: Kind, name: string, age: number, status: number, coming?: Content]

export function libraryOf(userId: string, folderNames: readonly string[] = []): Library {
  const library = createLibrary(userId)
  library.folders = folderNames.map((name, index) => ({
    folderId: nextId(library),
    name,
    version: 1,
    createdAt: hoursAgo((20 + 30 * index) * DAY),
  }))
  return library
}

export function addDone(
  library: Library,
  [kind, name, age, size, content, folder]: Done,
  more?: Partial<Note>,
): Note {
  const isFile = kind.taskType === TaskType.Document || kind.taskType === TaskType.Image
  const seconds = isFile ? 0 : Math.round(size * 60)
  const note = addSample(library, kind, name, age, {
    status: completed[kind.taskType],
    language: content.language,
    seconds,
    bytes: isFile ? size * 1024 : soundBytes(kind, seconds),
    folderId: library.folders.find((one) => one.name === folder)?.folderId ?? '',
    ...more,
  })
  transcribe(note, content)
  summarise(note, content)
  return note
}

export function addUndone(library: Library, [kind, name, age, status, coming]: Undone): Note {
  const isMeeting = kind.taskType === TaskType.Meeting
  const isRecorded = isMeeting && status >= MeetingStatus.Processing
  const seconds = kind.taskType === TaskType.Audio || isRecorded ? 8 * 60 : 0
  const bytes = soundBytes(kind, seconds)
  const note = addSample(library, kind, name, age, { status, seconds, bytes })
  if (isMeeting && status === MeetingStatus.Recording) note.recordingSince = note.createdAt
  if (coming) library.pending.push({ note, content: coming })
  return note
}

function addSample(
  library: Library,
  kind: Kind,
  name: string,
  age: number,
  more: Partial<Note> & { status: number },
): Note {
  const note = addNote(library, { ...kind, name, createdAt: hoursAgo(age), ...more })
  note.origin = originOf(note)
  return note
}

function soundBytes({ taskType }: Kind, seconds: number): number {
  return taskType === TaskType.Audio ? seconds * BYTES_A_SECOND : 0
}

function originOf({ taskType, noteId, fileType }: Note): string {
  if (taskType === TaskType.YouTube) return VIDEO
  return taskType === TaskType.Meeting ? MEETING_LINK : `/files/${noteId}${fileType}`
}

export function hoursAgo(hours: number): number {
  return Date.now() - hours * HOUR_MS
}

/** Adds a sample note that greets the user; its id is the user's own. */
export function addWelcome(library: Library, userId: string, content: Content) {
  const row: Done = [sound, 'Welcome to Kivo', 60 * DAY, 1, content]
  addDone(library, row, { noteId: userId, isSample: true })
}

export function noteCalled(library: Library, name: string): Note {
  const note = library.notes.find((one) => one.name === name)
  if (!note) throw new Error(`No sample is called "${name}"`)
  return note
}

/** Gives the note a share link, which ends in the owner's id and `ending`. */
export function share(library: Library, name: string, ending: string) {
  const note = noteCalled(library, name)
  note.shareCode = `${ownerIdIn(note.noteId)}-${ending}`
}

/** Saved speakers, some of whom speak in a note already. */
export function saveSpeakers(library: Library, names: readonly string[], note: Note) {
  library.speakers = names.map((name, index) => ({
    speakerId: nextId(library),
    name,
    linkedAt: hoursAgo((index + 1) * DAY),
  }))
  for (const segment of transcriptOf(note)) {
    const speaker = library.speakers.find(({ name }) => name === segment.speakerName)
    if (!speaker) continue
    segment.speakerId = speaker.speakerId
    segment.speakerType = SpeakerType.Custom
  }
}

/** Someone else's note that the user added to the library. */
export function collect(library: Library, owner: Library, note: Note, age: number) {
  library.collected.push({
    collectId: nextId(library),
    collectedAt: hoursAgo(age),
    note,
    owner,
  })
}

/** Notes that went to the trash, each by itself. */
export function trash(library: Library, notes: readonly Note[], age: number) {
  library.notes = library.notes.filter((note) => !notes.includes(note))
  const deletedAt = hoursAgo(age)
  library.trash.push(
    ...notes.map((note) => ({ trashEntryId: nextId(library), deletedAt, notes: [note] })),
  )
}
