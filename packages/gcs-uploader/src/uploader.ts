import type { UploadLifecycleEvent } from './events.ts'
import type { Upload } from './upload.ts'

export interface UploaderConfig {
  /** The address of the service that authorises uploads. */
  endpoint: string
  /** Asked before every authorisation, so that a renewed sign-in counts at once. */
  getHeaders: () => Promise<Record<string, string>>
  /** How many uploads run at once; 3 unless told. */
  concurrency?: number
  /** Keeps the remembered uploads of several accounts apart. */
  scope?: string
  /** By what a file is known again; name, size and time of change unless told. */
  getFileKey?: (file: File) => string
  /** Hears the facts worth tracing. Its failures change nothing. */
  onEvent?: (event: UploadLifecycleEvent) => void
}

export interface Uploader {
  /** Queues a file; what it was given before `restore` goes on with the remembered upload. */
  upload(file: File): Upload
  /** The unfinished uploads of an earlier run, paused until they get their file and are resumed. */
  restore(): Upload[]
}
