import { create } from 'zustand'

interface UploadSessionState {
  /** Uploads in progress. */
  activeCount: number
  beginUpload: () => void
  endUpload: () => void
}

export const useUploadSessionStore = create<UploadSessionState>()((set) => ({
  activeCount: 0,
  beginUpload: () => set(({ activeCount }) => ({ activeCount: activeCount + 1 })),
  endUpload: () => set(({ activeCount }) => ({ activeCount: Math.max(0, activeCount - 1) })),
}))
