import type { MultipartUpload, UploadedPart } from 'kivo-shared/api/uploads.ts'
import { describeError } from 'kivo-shared/describe-error.ts'
import {
  abortMultipartUpload,
  completeMultipartUpload,
  getPartUploadUrl,
  initMultipartUpload,
  putPart,
  type MultipartServer,
} from '../../lib/calls/uploads.ts'
import type { UploadCallbacks } from '../file-uploader.ts'
import { AbortError } from './abort-error.ts'

const CHUNK_SIZE = 5 * 1024 * 1024

interface OpenedUpload {
  /** What each of its requests names. */
  names: MultipartUpload & { fileName: string; requestId: string }
  /** What the storage holds already. */
  parts: UploadedPart[]
}

/**
 * Carries one file to the storage in parts, one after the other. It never tries again by itself;
 * started again after a failure, it goes on behind the last part that arrived.
 */
export class UploadSession {
  isSuccessFinished = false

  readonly #file: File
  readonly #callbacks: UploadCallbacks
  readonly #server: MultipartServer
  readonly #requestId = Math.random().toString(36).slice(7)

  #upload: OpenedUpload | undefined
  /** Ends the run in progress. */
  #running: AbortController | undefined

  constructor(file: File, callbacks: UploadCallbacks, server: MultipartServer) {
    this.#file = file
    this.#callbacks = callbacks
    this.#server = server
  }

  async start(): Promise<void> {
    if (this.#running) throw new Error('Upload already in progress')
    this.#running = new AbortController()
    const { signal } = this.#running
    const { onStart, onSuccess, onError, onFinish } = this.#callbacks
    try {
      onStart?.()
      const url = await this.#send(signal).catch((error: Error) => {
        signal.throwIfAborted()
        onError?.(error)
        throw error
      })
      this.#upload = undefined
      this.isSuccessFinished = true
      onSuccess?.({ url })
    } finally {
      this.#running = undefined
      onFinish?.(this.isSuccessFinished)
    }
  }

  /** Ends the upload for good: here at once, then on the service. */
  async abort(): Promise<void> {
    const upload = this.#upload
    this.#upload = undefined
    this.#running?.abort(new AbortError())
    if (!upload) return

    try {
      await abortMultipartUpload(this.#server, upload.names)
    } catch (error) {
      console.error('Error aborting upload:', describeError(error))
      throw error
    }
  }

  /** Gives the file's address. */
  async #send(signal: AbortSignal): Promise<string> {
    if (this.#upload) this.#reportProgress(this.#upload)
    const upload = this.#upload ?? (await this.#initializeMultipartUpload(signal))
    const { names, parts } = upload
    while (parts.length * CHUNK_SIZE < this.#file.size) {
      parts.push(await this.#uploadPart(upload, signal))
    }
    const { downloadUrl } = await completeMultipartUpload(this.#server, { ...names, parts }, signal)
    signal.throwIfAborted()
    return downloadUrl
  }

  async #initializeMultipartUpload(signal: AbortSignal): Promise<OpenedUpload> {
    const { name: fileName, type: fileType } = this.#file
    const requestId = this.#requestId
    const request = { fileName, fileType, requestId }
    const { uploadId, key } = await initMultipartUpload(this.#server, request, signal)
    signal.throwIfAborted()
    const upload = { names: { fileName, uploadId, key, requestId }, parts: [] }
    this.#upload = upload
    this.#callbacks.onInitialized?.(uploadId)
    return upload
  }

  /** Sends the part behind those that the storage holds. */
  async #uploadPart(upload: OpenedUpload, signal: AbortSignal): Promise<UploadedPart> {
    const start = upload.parts.length * CHUNK_SIZE
    const partNumber = upload.parts.length + 1
    const request = { ...upload.names, partNumber }
    const { uploadURL } = await getPartUploadUrl(this.#server, request, signal)
    // A slice only names its bytes: they go from the disk to the network and don't pass through here.
    const bytes = this.#file.slice(start, start + CHUNK_SIZE)
    const onProgress = (loaded: number) => this.#reportProgress(upload, loaded)
    return putPart(uploadURL, bytes, partNumber, { signal, onProgress })
  }

  /** `loaded` counts the bytes of the part on its way. */
  #reportProgress({ parts }: OpenedUpload, loaded = 0) {
    const total = this.#file.size
    const sent = Math.min(parts.length * CHUNK_SIZE, total) + loaded
    this.#callbacks.onProgress?.(sent, total, (sent / total) * 100)
  }
}
