import type { TrashEntry } from 'kivo-shared/api/trash.ts'
import { create } from 'zustand'

interface TrashBatchProgress {
  /** Entries handled so far. */
  done: number
  total: number
}

interface TrashState {
  isInitialized: boolean
  isLoading: boolean
  isFetching: boolean
  isFailed: boolean
  isDialogOpen: boolean
  list: readonly TrashEntry[] | null
  /** Set while everything is being restored or deleted. */
  batchProgress: TrashBatchProgress | null
  updateIsInitialized: (isInitialized: boolean) => void
  updateIsLoading: (isLoading: boolean) => void
  updateIsFetching: (isFetching: boolean) => void
  updateIsFailed: (isFailed: boolean) => void
  updateTrashList: (list: readonly TrashEntry[] | null) => void
  updateBatchProgress: (batchProgress: TrashBatchProgress | null) => void
  openDialog: () => void
  closeDialog: () => void
  resetTrash: () => void
}

export const useTrashStore = create<TrashState>()((set, _get, store) => ({
  isInitialized: false,
  isLoading: false,
  isFetching: false,
  isFailed: false,
  isDialogOpen: false,
  list: null,
  batchProgress: null,
  updateIsInitialized: (isInitialized) => set({ isInitialized }),
  updateIsLoading: (isLoading) => set({ isLoading }),
  updateIsFetching: (isFetching) => set({ isFetching }),
  updateIsFailed: (isFailed) => set({ isFailed }),
  updateTrashList: (list) => set({ list }),
  updateBatchProgress: (batchProgress) => set({ batchProgress }),
  openDialog: () => set({ isDialogOpen: true }),
  closeDialog: () => set({ isDialogOpen: false }),
  resetTrash: () => set(store.getInitialState()),
}))
