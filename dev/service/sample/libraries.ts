import { BalanceType } from 'kivo-shared/account-enums.ts'
import { AudioStatus, MeetingStatus } from 'kivo-shared/note-enums.ts'
import type { Library } from '../library-state.ts'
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
  streetSurvey,
  walkHome,
  welcome,
  whiteboard,
} from './content/short.ts'
import {
  addDone,
  addUndone,
  addWelcome,
  collect,
  DAY,
  type Done,
  image,
  libraryOf,
  meeting,
  noteCalled,
  pdf,
  plain,
  recording,
  saveSpeakers,
  share,
  sound,
  trash,
  type Undone,
  video,
  watch,
  word,
} from './sample-notes.ts'

/** A designer's library: customers, colleagues, lectures, family. */
export function mirasLibrary(userId: string, aoi: Library): Library {
  const library = libraryOf(userId, ['Work', 'Study', 'Family'])
  const done: Done[] = [
    [sound, 'Product sync with the design team', 2, 12, productSync, 'Work'],
    [pdf, 'Onboarding handbook', DAY, 3277, onboardingHandbook],
    [video, 'How the brain learns: a lecture in four parts', 2 * DAY, 64, brainLecture, 'Study'],
    [meeting, 'Roadmap review with Lisbon', 3 * DAY, 41, roadmapReview, 'Work'],
    [recording, 'Ruth Aasen, library in Halden', 4 * DAY, 27, libraryInterview, 'Work'],
    [watch, 'Idea: colours for quiet hours', 5 * DAY, 1, quietHours],
    [sound, 'Vorlesung Statistik, Woche 3', 6 * DAY, 88, statisticsLecture, 'Study'],
    [recording, 'Survey at the bus stop', 8 * DAY, 3, streetSurvey, 'Work'],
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
  addWelcome(library, userId, welcome)
  share(library, 'Onboarding handbook', 'handbook')
  share(library, 'Ruth Aasen, library in Halden', 'halden')

  const sync = noteCalled(library, 'Product sync with the design team')
  saveSpeakers(library, speakerNames, sync)
  sync.chat = [
    { sequence: 1, sessionText: 'What did we decide about the margins?', sessionType: 0 },
    {
      sequence: 2,
      sessionText:
        'The wide margins **stay**. In low windows the column grows, so that nobody scrolls more than before:\n\n- Priya changes it today\n- you look at it together on Monday',
      sessionType: 1,
    },
  ]

  collect(library, aoi, noteCalled(aoi, '春の新商品 企画会議'), 2.5 * DAY)
  const deleted = addDone(aoi, [recording, 'Tasting notes, first round', 40 * DAY, 9, quietHours])
  trash(aoi, [deleted], 30)
  collect(library, aoi, deleted, 11 * DAY)
  trash(
    library,
    [addDone(library, [sound, 'Test, one two three', 50 * DAY, 1, quietHours])],
    2 * DAY,
  )
  return library
}

export function aoisLibrary(userId: string): Library {
  const library = libraryOf(userId, ['新商品', '講義'])
  addDone(library, [recording, '春の新商品 企画会議', 3, 38, productPlanning, '新商品'])
  addDone(library, [video, '記憶のしくみ', 4 * DAY, 52, brainLecture, '講義'])
  share(library, '春の新商品 企画会議', 'spring')
  return library
}

/** Somebody who tried Kivo and has no plan. */
export function jonasLibrary(userId: string): Library {
  const library = libraryOf(userId)
  addDone(library, [recording, 'Vorlesung, erster Versuch', 2 * DAY, 24, statisticsLecture])
  const stopped = addUndone(library, [
    sound,
    'Interview mit Frau Kern',
    DAY,
    AudioStatus.FreeLimitExceeded,
  ])
  stopped.lacking = [BalanceType.AsrDurationAsyncCredit]
  addWelcome(library, userId, welcome)
  return library
}

const speakerNames = [
  'Omar Haddad',
  'Priya Raman',
  'Helena Costa',
  'Tomasz Nowak',
  'Ruth Aasen',
  '田中 葵',
  '佐藤 健',
  '中村 由美',
  '林晓',
  '陈伟',
  'Carmen',
  'Lucía',
  'Claire Morel',
  'Bruno Petit',
  'Sonia Benali',
  'Dr. Katrin Albers',
  'Jonas Weber',
  'Hanna Sørensen',
  'Victor Okafor',
  'Clara Fontaine',
  'Noor Haddad',
  'Anna',
  'Anna B.',
  'Anna, print shop',
  'ليلى حداد',
  'סבתא רות',
  'आरती शर्मा',
  '김지민',
  'Анна Белова',
  'มาลี',
  'Kenji Sato',
  'Amara Diallo',
  'Ingrid Dahl',
  'Per-Åke Nyström',
  'Siobhán O’Neill',
  'Zoë',
  'Matteo Ricci',
  'Elif Yılmaz',
  'Nguyễn Thị Mai',
  'João Pereira',
  'Agnieszka Wójcik',
  'Moderator',
  'Interviewer 2',
  'The man with the dog',
  '👩‍🔬 Dr. Ada',
]
