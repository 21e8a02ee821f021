import { createContext, useContext } from 'react'

export type NoteSurface = 'summary' | 'transcription'

const NoteSurfaceContext = createContext<NoteSurface>('transcription')

/** Tells what stands inside in which tab it does. */
export const NoteSurfaceProvider = NoteSurfaceContext
export const useNoteSurface = () => useContext(NoteSurfaceContext)
