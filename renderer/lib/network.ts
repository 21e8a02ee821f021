/** Whether the system is online, as far as it knows. */
export interface Network {
  isOnline: () => boolean
  /** Calls the listener at every change; returns the function that stops it. */
  onChange: (listener: () => void) => () => void
}

export const systemNetwork: Network = {
  isOnline: () => navigator.onLine,
  onChange(listener) {
    window.addEventListener('online', listener)
    window.addEventListener('offline', listener)
    return () => {
      window.removeEventListener('online', listener)
      window.removeEventListener('offline', listener)
    }
  },
}
