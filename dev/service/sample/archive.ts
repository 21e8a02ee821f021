import { type Library, nextId } from '../library-state.ts'
import { byLanguage } from './content/contents.ts'
import {
  brainLecture,
  libraryInterview,
  onboardingHandbook,
  productSync,
  roadmapReview,
} from './content/english.ts'
import {
  addDone,
  DAY,
  hoursAgo,
  type Kind,
  libraryOf,
  meeting,
  pdf,
  recording,
  sound,
  video,
  watch,
  word,
} from './sample-notes.ts'

const occasions = [
  'Call with',
  'Interview:',
  'Workshop with',
  'Notes on',
  'Weekly round,',
  'Visit to',
  'Questions for',
]
const subjects = [
  'the harbour office',
  'the night shift',
  'Dr. Albers',
  'the print shop',
  'the museum',
  'the school in Halden',
  'the tram drivers',
  'the orchard',
  'the choir',
  'the radio studio',
  'the neighbours',
]
const kinds: Kind[] = [recording, sound, meeting, recording, pdf, video, sound, word, watch]
const contents = [
  productSync,
  libraryInterview,
  roadmapReview,
  brainLecture,
  onboardingHandbook,
  ...Object.values(byLanguage),
]

interface Size {
  notes: number
  inTrash: number
  folders: number
}

/** Years of notes: most in folders, the oldest in the trash. */
export function archive(userId: string, { notes, inTrash, folders }: Size): Library {
  const folderNames = Array.from({ length: folders }, (_, index) => `Project ${index + 1}`)
  const library = libraryOf(userId, folderNames)
  const pick = <Item>(from: readonly Item[], index: number) => from[index % from.length] as Item

  for (let number = 1; number <= notes + inTrash; number += 1) {
    const name = `${pick(occasions, number)} ${pick(subjects, number)} (${number})`
    const folder = number % 3 === 0 ? undefined : pick(folderNames, number * 7)
    const minutes = 1 + ((number * 37) % 95)
    addDone(library, [
      pick(kinds, number),
      name,
      number * 5,
      minutes,
      pick(contents, number),
      folder,
    ])
  }
  library.trash = library.notes.splice(notes).map((note, index) => ({
    trashEntryId: nextId(library),
    deletedAt: hoursAgo((index % 29) * DAY + 1),
    notes: [note],
  }))
  library.trash.sort((one, other) => other.deletedAt - one.deletedAt)
  return library
}
