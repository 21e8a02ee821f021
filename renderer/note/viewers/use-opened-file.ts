import { describeError } from 'kivo-shared/describe-error.ts'
import { useEffect, useEffectEvent, useState } from 'react'
import { getFile } from '../../lib/requests/get-file.ts'
import type { ViewerProps } from './document-viewer.tsx'

type OpenedFile = 'loading' | 'shown' | 'failed'

/**
 * Loads the file anew each time that its viewer opens, and hands its bytes to `show`. Closing the viewer
 * calls the load off.
 */
export function useOpenedFile(
  { url, open, onLoadingChange, onFail }: ViewerProps,
  show: (bytes: ArrayBuffer, signal: AbortSignal) => Promise<void>,
): OpenedFile {
  const [state, setState] = useState<OpenedFile>('loading')
  const fail = useEffectEvent(onFail)
  const load = useEffectEvent(async (signal: AbortSignal) =>
    show(await getFile(url, signal), signal),
  )

  useEffect(() => {
    if (!open) return undefined
    const closing = new AbortController()

    async function run() {
      setState('loading')
      onLoadingChange(true)
      try {
        await load(closing.signal)
        if (closing.signal.aborted) return
        setState('shown')
      } catch (error) {
        if (closing.signal.aborted) return
        console.error('[document-viewer] The file could not be shown:', describeError(error))
        setState('failed')
        fail()
      }
      onLoadingChange(false)
    }
    void run()

    return () => {
      closing.abort()
      onLoadingChange(false)
    }
  }, [open, onLoadingChange])

  return state
}
