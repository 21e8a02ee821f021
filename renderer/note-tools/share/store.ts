import { create } from 'zustand'

/** One export runs at a time in the whole app. */
export const useShareStore = create<{ isExporting: boolean }>()(() => ({ isExporting: false }))
