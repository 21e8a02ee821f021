/** Why an upload ended. Only "NETWORK" is worth another try. */
export type UploadErrorCode =
  'AUTH_FAILED' | 'NETWORK' | 'GCS_REJECTED' | 'SESSION_GONE' | 'CANCELLED'

/** The only error with which an upload ends. */
export class UploadError extends Error {
  override readonly name = 'UploadError'

  constructor(
    readonly code: UploadErrorCode,
    message: string,
    options?: ErrorOptions,
  ) {
    super(message, options)
  }
}

export const cancelled = () => new UploadError('CANCELLED', 'Upload cancelled')

export function throwIfCancelled(signal: AbortSignal) {
  if (signal.aborted) throw cancelled()
}

/** Ends the request in flight when a pause takes effect; it is no failure and never leaves the engine. */
export class PauseInterrupt extends Error {
  override readonly name = 'PauseInterrupt'

  constructor() {
    super('in-flight request aborted by pause')
  }
}
