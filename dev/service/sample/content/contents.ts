import { TaskType } from 'kivo-shared/note-enums.ts'
import type { Content } from './content.ts'
import { brainLecture, onboardingHandbook, productSync } from './english.ts'
import {
  bookClub,
  grandmotherInterview,
  productPlanning,
  siteMeeting,
  statisticsLecture,
} from './other-languages.ts'

const byLanguage: Readonly<Record<string, Content>> = {
  de: statisticsLecture,
  es: grandmotherInterview,
  fr: siteMeeting,
  ja: productPlanning,
  zh: bookClub,
}

/** What the service hears in a new recording, file or video of this language. */
export function contentIn(language: string, taskType: TaskType): Content {
  const english = { [TaskType.Document]: onboardingHandbook, [TaskType.YouTube]: brainLecture }
  return (
    byLanguage[language] ?? (english as Partial<Record<TaskType, Content>>)[taskType] ?? productSync
  )
}
