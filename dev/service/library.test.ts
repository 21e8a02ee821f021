import type { CollectedNoteDetail, CollectNoteReply } from 'kivo-shared/api/collected.ts'
import type { FolderListReply, NoteListEntry } from 'kivo-shared/api/library.ts'
import type { SearchReply } from 'kivo-shared/api/search.ts'
import type { TrashListReply } from 'kivo-shared/api/trash.ts'
import { AudioStatus, MeetingStatus, TaskType } from 'kivo-shared/note-enums.ts'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type Service, startService } from './service.ts'
import { clientOf } from './testing.ts'

let service: Service
beforeAll(async () => {
  service = await startService({ apiPort: 0, sitePort: 0, processingMs: 20 })
})
afterAll(() => service.close())

const signIn = (who?: string) => clientOf(service.apiUrl, service.signIn(who))
const listNotes = async (client = signIn()) =>
  (await client.get<NoteListEntry[]>('/api/note/list')).data

test('lists notes newest first, and finishes those in work', async () => {
  const notes = await listNotes()
  const times = notes.map(({ noteCreateTime }) => Number(noteCreateTime))
  expect(times).toEqual(times.toSorted((one, other) => other - one))

  const isWalk = ({ noteName }: NoteListEntry) => noteName === 'Thoughts on the walk home'
  expect(notes.find(isWalk)).toMatchObject({ taskStatus: AudioStatus.Processing })
  await expect
    .poll(async () => (await listNotes()).find(isWalk)?.taskStatus)
    .toBe(AudioStatus.Completed)
})

test('has an account with every kind of note in every state', async () => {
  const notes = await listNotes(signIn('priya@studionord.example'))
  const meetings = notes.filter(({ taskType }) => taskType === TaskType.Meeting)
  expect(new Set(meetings.map(({ taskStatus }) => taskStatus))).toEqual(
    new Set(Object.values(MeetingStatus)),
  )
})

test('takes a note through a folder and the trash, and back', async () => {
  const client = signIn()
  const [note, other] = await listNotes()
  const noteId = note?.noteId ?? ''
  const folders = async (folderId = '0') =>
    (await client.post<FolderListReply>('/api/folder/list', { folderId, type: 3 })).data

  await client.post('/api/folder/create', { name: 'Spring' })
  const [folder] = (await folders()).folderList
  const { folderId = '', version = 0 } = folder ?? {}
  expect(folder).toMatchObject({ name: 'Spring', noteCount: 0 })
  expect(await client.post('/api/folder/create', { name: 'Spring' })).toMatchObject({ rCode: 3 })

  const moved = await client.post('/api/folder/moveNote/batch', { folderId, noteIds: [noteId] })
  expect(moved.data).toMatchObject({ status: 0, movedNoteIds: [noteId], unchangedNoteIds: [] })
  expect((await folders(folderId)).noteList).toMatchObject([{ noteId, folderName: 'Spring' }])
  const noteIds = [noteId, other?.noteId]
  const second = await client.post('/api/folder/moveNote/batch', { folderId, noteIds })
  expect(second.data).toMatchObject({ movedNoteIds: [other?.noteId], unchangedNoteIds: [noteId] })

  const trashing = { folderId, version, deleteAll: true }
  await client.post('/api/folder/rename', { folderId, version, name: 'Summer' })
  expect(await client.post('/api/trash/moveFolder', trashing)).toMatchObject({ rCode: 3 })
  await client.post('/api/trash/moveFolder', { ...trashing, version: version + 1 })
  expect((await listNotes()).some((one) => one.noteId === noteId)).toBe(false)

  const { data: trash } = await client.post<TrashListReply>('/api/trash/list', {})
  const [entry] = trash.items
  expect(entry).toMatchObject({ name: 'Summer', folderInfo: { recoverableNoteCount: 2 } })
  await client.post('/api/trash/restore', { trashEntryIds: [entry?.trashEntryId] })
  expect((await listNotes())[0]).toMatchObject({ noteId, folderName: 'Summer' })
  expect(service.complaints).toEqual([])
})

test('does what another device asks for', async () => {
  const client = signIn()
  const [note] = await listNotes()
  const { noteId = '' } = note ?? {}
  service.fromOtherDevice('/api/note/rename', { noteId, noteName: 'Named on the phone' })
  expect((await listNotes())[0]?.noteName).toBe('Named on the phone')
  expect(service.requests('/api/note/rename')).toEqual([])

  service.fromOtherDevice('/api/trash/moveNote', { noteId })
  expect(await client.post('/api/trash/moveNote', { noteId }, noteId)).toMatchObject({ rCode: 1 })
  const act = () => service.fromOtherDevice('/api/note/rename', { noteId })
  expect(act).toThrow('field "noteName" is missing')
})

test('finds words in names and texts, as safe markup', async () => {
  const search = async (keyword: string) =>
    (await signIn().post<SearchReply>('/api/search/query', { keyword })).data.items
  expect(await search('LIGHTHOUSE')).toMatchObject([
    { type: 1, data: { contentSnippet: expect.stringContaining('<em>lighthouse</em>') } },
  ])
  await signIn().post('/api/folder/create', { name: '<b>Bold</b> ideas' })
  expect(await search('bold')).toMatchObject([
    { type: 2, data: { title: '&lt;b&gt;<em>Bold</em>&lt;/b&gt; ideas' } },
  ])
})

test('keeps ten thousand notes, and names the first hits among them', async () => {
  const clara = signIn('clara@fontaine.example')
  expect(await listNotes(clara)).toHaveLength(10_000)
  const found = await clara.post<SearchReply>('/api/search/query', { keyword: 'harbour' })
  expect(found.data.items).toHaveLength(300)
})

test('collects a note that someone shared, until its owner deletes it', async () => {
  const jonas = signIn('jonas.weber@mail.example')
  const shareUrl = `${service.siteUrl}/s/10482716-halden`
  const collect = () => jonas.post<CollectNoteReply>('/api/collect/collectNote', { shareUrl })
  const { collectId } = (await collect()).data.collectNoteResult
  expect(await collect()).toMatchObject({ rCode: 3, data: { collectNoteResult: { collectId } } })
  expect(await signIn().post('/api/collect/collectNote', { shareUrl })).toMatchObject({ rCode: 4 })

  const [entry] = await listNotes(jonas)
  expect(entry).toMatchObject({ collectId, shareStatus: 2 })
  const detail = () =>
    jonas.post<CollectedNoteDetail>('/api/collect/getNoteResult', { collectId }, collectId)
  expect((await detail()).data.collectNoteResult?.noteName).toBe('Ruth Aasen, library in Halden')

  const noteId = entry?.noteId ?? ''
  await signIn().post('/api/note/delete', { noteId }, noteId)
  expect(await detail()).toMatchObject({ rCode: 2 })
})
