import { FileTab } from 'kivo-shared/note-enums.ts'
import { expect, test } from 'vitest'
import { useFolderStore } from '../folders/store.ts'
import { useDashboardStore } from '../tab-store.ts'
import { bindSelectionContextReset, useNoteSelectionStore } from './store.ts'

const { getState } = useNoteSelectionStore

test('the selection takes fifty notes, and only those of the list', () => {
  const ids = Array.from({ length: 60 }, (_, index) => `${index}`)
  getState().enterSelectionMode('55')
  expect(getState().selectAll(ids)).toBe(true)
  expect([...getState().selectedNoteIds]).toEqual(ids.slice(0, 50))
  expect(getState().toggleNote('55')).toBe(false)
  expect(getState().toggleNote('0')).toBe(true)
  expect(getState().toggleNote('55')).toBe(true)
  expect(getState().selectedNoteIds.size).toBe(50)

  getState().keepOnly(['3', '1', 'new'])
  expect([...getState().selectedNoteIds]).toEqual(['1', '3'])
  getState().keepOnly([])
  expect(getState().isSelectionMode).toBe(false)
})

test.each([
  ['tab', () => useDashboardStore.getState().updateSelectedFileTab(FileTab.Shared)],
  ['folder', () => useFolderStore.getState().updateCurrentFolderId('7')],
  // The list of all folders and the notes that lie in no folder have the same folder id.
  ['view of what lies in no folder', () => useFolderStore.getState().updateIsInUncategorized(true)],
])('another %s ends the selection', (_, change) => {
  const stop = bindSelectionContextReset()
  getState().enterSelectionMode('1')
  change()
  stop()
  expect(getState()).toMatchObject({ isSelectionMode: false, selectedNoteIds: new Set() })
})
