import type { ExecuteTaskRequest, InitNoteReply, InitNoteRequest } from 'kivo-shared/api/note.ts'
import * as calls from '../lib/calls/note.ts'
import { silentFetchNoteListData } from '../library/note-list/actions.ts'

// A note comes into being in two calls: it is initialised, then its task is run on a source.

export const initNote = (request: InitNoteRequest): Promise<InitNoteReply> =>
  calls.initNote(request)

interface TaskParams extends Omit<ExecuteTaskRequest, 'doNoteInfos'> {
  /** An uploaded file, or a link. */
  notePath: string
}

export const doTask = ({ notePath, ...task }: TaskParams): Promise<void> =>
  calls.executeTask({ ...task, doNoteInfos: [{ notePath }] })

type InitTaskParams = Omit<TaskParams, 'noteId' | 'taskId'> & Omit<InitNoteRequest, 'language'>

/** Makes a note, or gives one a new task, and runs it. */
export async function initTask({
  noteSourceType,
  noteId,
  ...task
}: InitTaskParams): Promise<InitNoteReply> {
  const ids = await initNote({ noteId, noteSourceType, taskType: task.taskType })
  await doTask({ ...task, ...ids, noteId: noteId || ids.noteId })
  return ids
}

/** As `initTask`, for a new note: it is in the list before its page opens. */
export async function createFileNote(params: InitTaskParams): Promise<InitNoteReply> {
  const ids = await initTask(params)
  void silentFetchNoteListData()
  return ids
}
