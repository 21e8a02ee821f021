import { FileTab } from 'kivo-shared/note-enums.ts'
import { expect, test } from 'vitest'
import { useDashboardStore } from '../tab-store.ts'
import { bindSelectionContextReset, useNoteSelectionStore } from './store.ts'

const { getState } = useNoteSelectionStore

test('the selection takes fifty notes, and ends with the list it was made in', () => {
  const ids = Array.from({ length: 60 }, (_, index) => `${index}`)
  getState().enterSelectionMode('55')
  expect(getState().selectAll(ids)).toBe(true)
  expect([...getState().selectedNoteIds]).toEqual(ids.slice(0, 50))
  expect(getState().toggleNote('55')).toBe(false)
  expect(getState().toggleNote('0')).toBe(true)
  expect(getState().toggleNote('55')).toBe(true)
  expect(getState().selectedNoteIds.size).toBe(50)

  const stop = bindSelectionContextReset()
  useDashboardStore.getState().updateSelectedFileTab(FileTab.Shared)
  expect(getState()).toMatchObject({ isSelectionMode: false, selectedNoteIds: new Set() })
  stop()
})
