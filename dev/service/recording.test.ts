import type { InitNoteReply, NoteDetail } from 'kivo-shared/api/note.ts'
import { AudioStatus, NoteSource, TaskType } from 'kivo-shared/note-enums.ts'
import { io, type Socket } from 'socket.io-client'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type Service, startService } from './service.ts'
import { clientOf } from './testing.ts'

let service: Service
beforeAll(async () => {
  service = await startService({ apiPort: 0, sitePort: 0, processingMs: 20 })
})
afterAll(() => service.close())

const once = <Arguments extends unknown[]>(socket: Socket, event: string) =>
  new Promise<Arguments>((resolve) => {
    socket.once(event, (...values: unknown[]) => resolve(values as Arguments))
  })

test('takes the sound of a recording across a lost connection and sends its words', async () => {
  const token = service.signIn()
  const client = clientOf(service.apiUrl, token)
  const { data } = await client.post<InitNoteReply>('/api/note/init', {
    noteSourceType: NoteSource.LocalRecording,
    taskType: TaskType.Audio,
    language: 'en',
    disableRealtimeASR: false,
  })
  const { noteId, taskId } = data
  const socket = io(service.apiUrl, {
    transports: ['websocket'],
    autoConnect: false,
    reconnectionDelay: 10,
    query: {
      userId: '10482716',
      accessToken: token,
      deviceId: 'desk-1',
      taskId,
      sampleRate: 16000,
      audioEncoding: 'PCM',
    },
  })
  const words: string[] = []
  socket.on('transcription', ({ text, isFinal }: { text: string; isFinal: boolean }) => {
    if (isFinal) words.push(text)
  })
  const started = once(socket, 'serverStartSuccess')
  socket.connect()
  expect(await started).toEqual([0, true])

  const tenSeconds = Buffer.alloc(10 * 32_000, 1)
  const send = (offset: number): Promise<unknown> =>
    socket.emitWithAck('audioBytes', { bytes: tenSeconds, offset })
  expect(await send(0)).toBeNull()
  expect(words).toEqual([
    "Okay, let's start with the reading view. Where did we land after Thursday?",
    'The wide margins tested well. Six of seven people said it felt like a book rather than a form.',
  ])

  service.fail('audioBytes')
  expect(await send(tenSeconds.length)).toBe('Failed as told')
  const restarted = once(socket, 'serverStartSuccess')
  service.interruptRecordings()
  expect(await restarted).toEqual([tenSeconds.length, true])
  await send(0)
  await send(tenSeconds.length)

  const stop = (await socket.emitWithAck('stopRecording')) as { uploadedUrl: string }
  const file = await fetch(stop.uploadedUrl)
  expect((await file.arrayBuffer()).byteLength).toBe(44 + 2 * tenSeconds.length)
  const detail = async () =>
    (
      await client.post<NoteDetail>(
        '/api/note/result',
        { noteId, taskId: 0, taskType: 0 },
        noteId,
        0,
        0,
      )
    ).data
  await expect.poll(async () => (await detail()).status).toBe(AudioStatus.Completed)
  expect(await detail()).toMatchObject({
    noteLength: '20',
    taskDetails: [{ taskUrl: stop.uploadedUrl }],
  })
  expect(service.complaints).toEqual([])
  socket.disconnect()
})
