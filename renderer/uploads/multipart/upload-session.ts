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

/**
 * Carries one file to the storage in parts, one after the other. It never tries again by itself;
 * started again after a failure, it goes on behind the last part that arrived.
 */
export class UploadSession {
  isSuccessFinished = false

  readonly #file: File
  readonly #callbacks: UploadCallbacks
  readonly #server: MultipartServer
  readonly #names: { fileName: string; requestId: string }

  /** What the service has opened and holds already; kept after a failure. */
  #upload: MultipartUpload | undefined
  #uploadedParts: readonly UploadedPart[] = []
  /** Ends the run in progress. */
  #running: AbortController | undefined

  constructor(file: File, callbacks: UploadCallbacks, server: MultipartServer) {
    this.#file = file
    this.#callbacks = callbacks
    this.#server = server
    this.#names = { fileName: file.name, requestId: Math.random().toString(36).slice(7) }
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
      this.#reset()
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
    this.#reset()
    this.#running?.abort(new AbortError())
    if (!upload) return

    try {
      await abortMultipartUpload(this.#server, { ...this.#names, ...upload })
    } catch (error) {
      console.error('Error aborting upload:', describeError(error))
      throw error
    }
  }

  /** Gives the file's address. An abort can come between any two steps; nothing follows it. */
  async #send(signal: AbortSignal): Promise<string> {
    if (this.#upload) this.#reportProgress()
    const upload = this.#upload ?? (await this.#initializeMultipartUpload(signal))
    while (this.#uploadedParts.length * CHUNK_SIZE < this.#file.size) {
      const part = await this.#uploadPart(upload, this.#uploadedParts.length + 1, signal)
      signal.throwIfAborted()
      this.#uploadedParts = [...this.#uploadedParts, part]
    }
    const request = { ...this.#names, ...upload, parts: this.#uploadedParts }
    const { downloadUrl } = await completeMultipartUpload(this.#server, request, signal)
    signal.throwIfAborted()
    return downloadUrl
  }

  async #initializeMultipartUpload(signal: AbortSignal): Promise<MultipartUpload> {
    const request = { ...this.#names, fileType: this.#file.type }
    const { uploadId, key } = await initMultipartUpload(this.#server, request, signal)
    signal.throwIfAborted()
    const upload = { uploadId, key }
    this.#upload = upload
    this.#callbacks.onInitialized?.(uploadId)
    return upload
  }

  async #uploadPart(upload: MultipartUpload, partNumber: number, signal: AbortSignal) {
    const request = { ...this.#names, ...upload, partNumber }
    const { uploadURL } = await getPartUploadUrl(this.#server, request, signal)
    // A slice only names its bytes: they go from the disk to the network without passing through here.
    const start = (partNumber - 1) * CHUNK_SIZE
    const bytes = this.#file.slice(start, start + CHUNK_SIZE)
    const onProgress = (loaded: number) => this.#reportProgress(loaded)
    return putPart(uploadURL, bytes, partNumber, { signal, onProgress })
  }

  /** `loaded` counts the bytes of the part on its way. */
  #reportProgress(loaded = 0) {
    const total = this.#file.size
    const sent = Math.min(this.#uploadedParts.length * CHUNK_SIZE, total) + loaded
    this.#callbacks.onProgress?.(sent, total, (sent / total) * 100)
  }

  #reset() {
    this.#upload = undefined
    this.#uploadedParts = []
  }
}
