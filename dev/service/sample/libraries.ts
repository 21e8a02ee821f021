import { BalanceType } from 'kivo-shared/account-enums.ts'
import {
  AudioStatus,
  DocumentStatus,
  MeetingStatus,
  NoteSource,
  TaskType,
  YouTubeStatus,
} from 'kivo-shared/note-enums.ts'
import { summarise, transcribe } from '../contents.ts'
import {
  addNote,
  createLibrary,
  type Library,
  type NewNote,
  nextId,
  type Note,
} from '../library-state.ts'
import { completed } from '../processing.ts'
import type { Content } from './content/content.ts'
import {
  brainLecture,
  libraryInterview,
  onboardingHandbook,
  productSync,
  roadmapReview,
} from './content/english.ts'
import {
  bookClub,
  grandmotherInterview,
  productPlanning,
  siteMeeting,
  statisticsLecture,
} from './content/other-languages.ts'

import {
  interviewGuide,
  memoForOmar,
  quietHours,
  walkHome,
  welcome,
  whiteboard,
} from './content/short.ts'

const HOUR_MS = 60 * 60 * 1000
const DAY = 24
const BYTES_A_SECOND = 16_000

const VIDEO = 'https://www.youtube.com/embed/aqz-KE-bpKQ'
const MEETING_LINK = 'https://meet.studionord.example/planning'

type Kind = Pick<NewNote, 'taskType' | 'source' | 'fileType'>

const recording = { taskType: TaskType.Audio, source: NoteSource.LocalRecording, fileType: '.wav' }
const sound = { taskType: TaskType.Audio, source: NoteSource.LocalImport, fileType: '.mp3' }
const watch = { taskType: TaskType.Audio, source: NoteSource.Watch, fileType: '.m4a' }
const pdf = { taskType: TaskType.Document, source: NoteSource.LocalImport, fileType: '.pdf' }
const word = { ...pdf, fileType: '.docx' }
const plain = { ...pdf, fileType: '.txt' }
const image = { taskType: TaskType.Image, source: NoteSource.Image, fileType: '.png' }
const video = { taskType: TaskType.YouTube, source: NoteSource.YouTube }
const meeting = { taskType: TaskType.Meeting, source: NoteSource.Meeting }

/** The age in hours; the size in minutes, that of files in kilobytes. */
type Done = [kind: Kind, name: string, age: number, size: number, content: Content, folder?: string]
/** With a content, the note is in work and gets it while the service runs. */
type Undone = [kind: Kind, name: string, age: number, status: number, coming?: Content]

/** A designer's library: customers, colleagues, lectures, family. */
export function mirasLibrary(userId: string): Library {
  const library = libraryOf(userId, ['Work', 'Study', 'Family'])
  const done: Done[] = [
    [sound, 'Product sync with the design team', 2, 12, productSync, 'Work'],
    [pdf, 'Onboarding handbook', DAY, 3277, onboardingHandbook],
    [video, 'How the brain learns: a lecture in four parts', 2 * DAY, 64, brainLecture, 'Study'],
    [meeting, 'Roadmap review with Lisbon', 3 * DAY, 41, roadmapReview, 'Work'],
    [recording, 'Ruth Aasen, library in Halden', 4 * DAY, 27, libraryInterview, 'Work'],
    [watch, 'Idea: colours for quiet hours', 5 * DAY, 1, quietHours],
    [sound, 'Vorlesung Statistik, Woche 3', 6 * DAY, 88, statisticsLecture, 'Study'],
    [recording, 'Entrevista con la abuela Carmen', 9 * DAY, 35, grandmotherInterview, 'Family'],
    [word, 'Interview guide, second round', 10 * DAY, 47, interviewGuide, 'Work'],
    [image, 'Whiteboard after the workshop', 12 * DAY, 2152, whiteboard],
    [sound, 'Réunion de chantier, rue des Lilas', 13 * DAY, 22, siteMeeting],
    [plain, 'First weeks at the studio', 15 * DAY, 2, onboardingHandbook],
    [recording, '读书会 第三章', 21 * DAY, 46, bookClub],
    [watch, 'Voice memo for Omar', 26 * DAY, 1, memoForOmar],
  ]
  const undone: Undone[] = [
    [meeting, 'Quarterly planning', 0.5, MeetingStatus.Recording],
    [recording, 'Thoughts on the walk home', 5, AudioStatus.Processing, walkHome],
    [meeting, 'Call with the print shop', 7 * DAY, MeetingStatus.JoinRejected],
    [sound, 'Workshop recording, noisy hall', 18 * DAY, AudioStatus.Exception],
  ]
  for (const row of done) addDone(library, row)
  for (const row of undone) addUndone(library, row)

  const sample = addDone(library, [sound, 'Welcome to Kivo', 60 * DAY, 1, welcome])
  Object.assign(sample, { noteId: userId, isSample: true })
  share(library, 'Onboarding handbook', 'handbook-7fk2')
  share(library, 'Ruth Aasen, library in Halden', 'halden-93md')
  return library
}

export function aoisLibrary(userId: string): Library {
  const library = libraryOf(userId, ['新商品', '講義'])
  addDone(library, [recording, '春の新商品 企画会議', 3, 38, productPlanning, '新商品'])
  addDone(library, [video, '記憶のしくみ', 4 * DAY, 52, brainLecture, '講義'])
  share(library, '春の新商品 企画会議', 'spring-41qa')
  return library
}

/** Each kind of note in each state that it can have. */
export function everyState(userId: string): Library {
  const library = libraryOf(userId, [])
  const done: [Kind, string, Content, status?: number][] = [
    [sound, 'Sound', productSync],
    [
      recording,
      'Live text ended',
      libraryInterview,
      AudioStatus.SubscribedRealtimeAsrLimitExceeded,
    ],
    [recording, 'Trial ended', libraryInterview, AudioStatus.UnSubscribedRealtimeAsrLimitExceeded],
    [pdf, 'Document', onboardingHandbook],
    [image, 'Picture', whiteboard],
    [video, 'Video', brainLecture],
    [meeting, 'Meeting', roadmapReview],
  ]
  const undone: [Kind, string, Record<string, number>, Content][] = [
    [sound, 'Sound', AudioStatus, productSync],
    [pdf, 'Document', DocumentStatus, onboardingHandbook],
    [video, 'Video', YouTubeStatus, brainLecture],
    [meeting, 'Meeting', MeetingStatus, roadmapReview],
  ]

  for (const [kind, name, content, status] of done) {
    const note = addDone(library, [kind, `${name}: completed`, 1, 8, content])
    if (status) Object.assign(note, { status, name })
  }
  for (const [kind, name, states, content] of undone) {
    for (const [state, status] of Object.entries(states)) {
      if (status === completed[kind.taskType] || state.includes('RealtimeAsr')) continue
      const label = `${name}: ${state.replaceAll(/(?<=[a-z])(?=[A-Z])/g, ' ').toLowerCase()}`
      const inWork = /Uploading|Downloaded|Processing|Asring/.test(state)
      const note = addUndone(library, [kind, label, 2, status, inWork ? content : undefined])
      if (state.includes('Limit')) note.lacking = [BalanceType.AsrDurationAsyncCredit]
    }
  }
  return library
}

function libraryOf(userId: string, folderNames: readonly string[]): Library {
  const library = createLibrary(Number(userId) * 1000)
  library.folders = folderNames.map((name, index) => ({
    folderId: nextId(library),
    name,
    version: 1,
    createdAt: Date.now() - (20 + 30 * index) * DAY * HOUR_MS,
  }))
  return library
}

function addDone(library: Library, [kind, name, age, size, content, folder]: Done): Note {
  const isFile = kind.taskType === TaskType.Document || kind.taskType === TaskType.Image
  const seconds = isFile ? 0 : size * 60
  const note = addSample(library, kind, name, age, {
    status: completed[kind.taskType],
    language: content.language,
    seconds,
    bytes: isFile ? size * 1024 : soundBytes(kind, seconds),
    folderId: library.folders.find((one) => one.name === folder)?.folderId ?? '',
  })
  transcribe(library, note, content)
  summarise(note, content)
  return note
}

function addUndone(library: Library, [kind, name, age, status, coming]: Undone): Note {
  const seconds = kind.taskType === TaskType.Audio ? 8 * 60 : 0
  const bytes = soundBytes(kind, seconds)
  const note = addSample(library, kind, name, age, { status, seconds, bytes })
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
  const note = addNote(library, { ...kind, name, createdAt: Date.now() - age * HOUR_MS, ...more })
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

function share({ notes }: Library, name: string, shareCode: string) {
  const note = notes.find((one) => one.name === name)
  if (note) note.shareCode = shareCode
}
