import type { NoteDetail, ProcessedText } from 'kivo-shared/api/note.ts'
import type { TranslateRequest } from 'kivo-shared/api/note-tools.ts'
import { describeError } from 'kivo-shared/describe-error.ts'
import { SummaryRCode } from 'kivo-shared/result-codes.ts'
import { doTask, initNote } from '../create/actions.ts'
import { stopMeeting } from '../lib/calls/meetings.ts'
import { getProcessedText, getTaskResult, regenerateNote as regenerate } from '../lib/calls/note.ts'
import { apiTranslate, generateSummary as generate } from '../lib/calls/note-tools.ts'
import { isRefusal } from '../lib/requests/errors.ts'
import { getNoteStore, isNoteOpen, setTranslating, type NoteState } from './store.ts'
import { summaryTypeOf } from './summary/modes.ts'

// What is done with an open note. Each runs once at a time for a note: a second call ends at once.
// Failures reach the caller, who tells the user.

type BusyFlag = {
  [Key in keyof NoteState]: NoteState[Key] extends boolean ? Key : never
}[keyof NoteState]

async function runOnce<Reply>(
  noteId: string,
  flag: BusyFlag,
  run: () => Promise<Reply>,
): Promise<Reply | undefined> {
  const store = getNoteStore(noteId)
  if (store.getState()[flag]) return undefined

  store.setState({ [flag]: true })
  try {
    return await run()
  } finally {
    store.setState({ [flag]: false })
  }
}

/** For a fetch that follows something else: when it fails, the next one will do. */
export const ignoreFailure = () => {}

/** Shows what became of a note. Whoever has left it meanwhile gets everything new on coming back. */
const refreshNote = async (noteId: string) => {
  if (isNoteOpen(noteId)) await fetchNote(noteId).catch(ignoreFailure)
}
const refreshProcessedText = async (noteId: string) => {
  if (isNoteOpen(noteId)) await fetchProcessedText(noteId).catch(ignoreFailure)
}

export function fetchNote(noteId: string): Promise<NoteDetail | undefined> {
  const store = getNoteStore(noteId)
  return runOnce(noteId, 'isFetchingNote', async () => {
    try {
      const note = await getTaskResult({ noteId })
      store.getState().updateNote(note)
      return note
    } finally {
      store.setState({ isInitializedNote: true })
    }
  })
}

export function fetchProcessedText(noteId: string): Promise<ProcessedText | undefined> {
  const store = getNoteStore(noteId)
  return runOnce(noteId, 'isFetchingProcessedText', async () => {
    try {
      const { coachChat } = store.getState()
      const processedText = await getProcessedText({ noteId })
      store.setState({ summaryRCode: SummaryRCode.Success })
      const isChatOutdated = store.getState().coachChat !== coachChat
      store.getState().updateProcessedText(processedText, isChatOutdated)
      store.getState().updateNoteName(processedText.noteName)
      return processedText
    } catch (error) {
      if (isRefusal(error)) store.setState({ summaryRCode: error.rCode ?? null })
      throw error
    } finally {
      store.setState({ isInitializedProcessedText: true })
    }
  })
}

/** Gives the note a new task on the same source. */
export async function retryNote(noteId: string, notePath: string): Promise<void> {
  await runOnce(noteId, 'isGeneratingNote', async () => {
    const { note } = getNoteStore(noteId).getState()
    if (!note) return
    const { noteSourceType, taskType, language } = note
    const { taskId } = await initNote({ noteId, noteSourceType, taskType })
    await doTask({ noteId, taskId, notePath, taskType, language })
    await refreshNote(noteId)
  })
}

/** Makes transcript and summary anew, in a spoken language. */
export async function regenerateNote(noteId: string, language: string): Promise<void> {
  await runOnce(noteId, 'isGeneratingNote', async () => {
    await regenerate({ noteId, language })
    await refreshNote(noteId)
  })
}

/** Writes the summary anew, in one of its forms. */
export async function generateSummary(noteId: string, summaryType: string): Promise<void> {
  try {
    await runOnce(noteId, 'isGeneratingProcessedText', () =>
      generate({ noteId, summaryType, summarySize: 0 }),
    )
  } finally {
    void refreshProcessedText(noteId)
  }
}

/** Writes the summary anew, in the form that it has. */
export const regenerateSummary = (noteId: string): Promise<void> =>
  generateSummary(noteId, summaryTypeOf(getNoteStore(noteId).getState().summary?.summaryType))

interface TranslationFailures {
  /** Nothing was translated. */
  onFullFailure: () => void
  /** The title was, and perhaps more. */
  onPartialFailure: () => void
}

/** Translates title, transcript, summary and flashcards, one after the other. */
export async function translateNote(
  noteId: string,
  language: string,
  { onFullFailure, onPartialFailure }: TranslationFailures,
): Promise<void> {
  const { note, flashCards, isTranslating } = getNoteStore(noteId).getState()
  if (!note || !language || isTranslating) return
  const translate = (sceneType: TranslateRequest['sceneType']) =>
    apiTranslate({ noteId, taskType: note.taskType, language, sceneType })

  function tell(error: unknown, callback: () => void) {
    // The way to a plan is open already.
    if (!(isRefusal(error) && error.paywallGated)) callback()
    console.error('[note] The translation failed:', describeError(error))
  }

  async function translateRest() {
    try {
      await translate('ASR')
      await translate('SUMMARY')
      if (flashCards?.length) await translate('FLASHCARD')
    } catch (error) {
      tell(error, onPartialFailure)
    }
  }

  setTranslating(noteId, true)
  try {
    await translate('TITLE')
    await translateRest()
    await Promise.all([refreshNote(noteId), refreshProcessedText(noteId)])
  } catch (error) {
    tell(error, onFullFailure)
  } finally {
    setTranslating(noteId, false)
  }
}

/** Sends the meeting's bot away. */
export async function stopRecordMeeting(noteId: string): Promise<void> {
  const taskId = getNoteStore(noteId).getState().note?.taskId
  if (!taskId) return
  await runOnce(noteId, 'isRequiringStopRecord', async () => {
    try {
      await stopMeeting({ noteId, taskId })
    } finally {
      await refreshNote(noteId)
    }
  })
}

/** The note has a new name, which shows at once. */
export function renameNote(noteId: string, noteName: string): void {
  getNoteStore(noteId).getState().updateNoteName(noteName)
  fetchNote(noteId).catch(ignoreFailure)
}
