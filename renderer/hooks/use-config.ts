import { useEffect } from 'react'
import { fetchConfigData, useConfigStore } from '../stores/config-store.ts'

/** What the service offers; fetched when the first view asks for it. */
export function useConfig() {
  const state = useConfigStore()

  useEffect(() => {
    if (!useConfigStore.getState().isInitialized) void fetchConfigData()
  }, [])

  return { ...state, fetchConfig: fetchConfigData }
}
