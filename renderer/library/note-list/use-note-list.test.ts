import { act, renderHook, waitFor } from '@testing-library/react'
import type { NoteListEntry } from 'kivo-shared/api/library.ts'
import { beforeEach, expect, test, vi } from 'vitest'
import { getNoteList } from '../../lib/calls/library.ts'
import { useNoteListStore } from './store.ts'
import { useNoteList } from './use-note-list.ts'

vi.mock('../../lib/calls/library.ts')
const calls = vi.mocked(getNoteList)

const notes = (...ids: string[]) => ids.map((noteId) => ({ noteId }) as NoteListEntry)

beforeEach(() => {
  calls.mockReset()
  useNoteListStore.getState().resetNoteList()
})

test('a note deleted while an older list is on its way stays away', async () => {
  calls.mockResolvedValueOnce(notes('1', '2'))
  const { result } = renderHook(() => useNoteList())
  await waitFor(() => expect(result.current.list).toEqual(notes('1', '2')))

  let answerOlder: (list: NoteListEntry[]) => void = () => {}
  calls.mockReturnValueOnce(new Promise((resolve) => (answerOlder = resolve)))
  calls.mockResolvedValueOnce(notes('2', '3'))
  const seen = new Set<string>()
  await act(async () => {
    void result.current.silentFetchNoteList()
    result.current.deleteNote('1')
    useNoteListStore.subscribe(({ list }) => list?.forEach(({ noteId }) => seen.add(noteId)))
    answerOlder(notes('1', '2'))
  })

  await waitFor(() => expect(result.current.list).toEqual(notes('2', '3')))
  expect(seen).not.toContain('1')
  expect(calls).toHaveBeenCalledTimes(3)
})

test('notes that come after a failed load take the place of the failure', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  calls.mockRejectedValueOnce(new Error('offline'))
  const { result } = renderHook(() => useNoteList())
  await waitFor(() => expect(result.current.isFailed).toBe(true))

  calls.mockRejectedValueOnce(new Error('still offline')).mockResolvedValueOnce(notes('1'))
  await act(() => result.current.silentFetchNoteList())
  expect(result.current.isFailed).toBe(true)
  await act(() => result.current.silentFetchNoteList())
  expect(result.current).toMatchObject({ isFailed: false, isLoading: false, list: notes('1') })
})
