import type { UploadEvents, UploadMode, UploadState } from './events.ts'

/** One file on its way to the bucket, as its owner sees it. */
export interface Upload {
  readonly state: UploadState
  /** Unknown until the upload is authorised. */
  readonly mode: UploadMode | undefined
  /** Settles once: fulfilled when the object is complete, else failed with an `UploadError`. */
  readonly done: Promise<void>
  readonly fileKey: string
  /** Where the object will be, and its key in the bucket; unknown until the service has named them. */
  readonly objectUrl: string | undefined
  readonly objectKey: string | undefined

  on<Name extends keyof UploadEvents>(
    event: Name,
    listener: (payload: UploadEvents[Name]) => void,
  ): void
  /** A file that goes in one piece can't be paused: its upload is cancelled. */
  pause(): void
  resume(): void
  cancel(): void
}
