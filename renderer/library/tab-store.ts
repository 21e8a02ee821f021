import { FileTab } from 'kivo-shared/note-enums.ts'
import { create } from 'zustand'

interface DashboardState {
  selectedFileTab: FileTab
  updateSelectedFileTab: (tab: FileTab) => void
  reset: () => void
}

/** The open list tab of the home. */
export const useDashboardStore = create<DashboardState>()((set, _get, store) => ({
  selectedFileTab: FileTab.Notes,
  updateSelectedFileTab: (selectedFileTab) => set({ selectedFileTab }),
  reset: () => set(store.getInitialState()),
}))
