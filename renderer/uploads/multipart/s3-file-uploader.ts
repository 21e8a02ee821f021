import {
  refuseEmptyFile,
  unattended,
  type FileUploader,
  type UploadCallbacks,
} from '../file-uploader.ts'
import { UploadSession, type Sender } from './upload-session.ts'

/** Sends a file to the service in signed parts. */
export class S3FileUploader implements FileUploader {
  readonly #sender: Sender
  /** The last upload, until it has succeeded or was aborted. */
  #session: UploadSession | undefined

  constructor(userId: string, serverUrl?: string) {
    this.#sender = { serverUrl, userId, deviceId: 'Web' }
  }

  readonly uploadFile = unattended(async (file: File, callbacks: UploadCallbacks) => {
    if (refuseEmptyFile(file, callbacks)) return
    this.#session = new UploadSession(file, callbacks, this.#sender)
    await this.#run(this.#session)
  })

  readonly retry = unattended(async () => {
    if (!this.#session) throw new Error('No upload session to retry')
    await this.#run(this.#session)
  })

  readonly abortUpload = unattended(async () => {
    const session = this.#session
    await session?.abort()
    this.#forget(session)
  })

  async #run(session: UploadSession) {
    await session.start()
    this.#forget(session)
  }

  #forget(session: UploadSession | undefined) {
    if (this.#session === session) this.#session = undefined
  }
}
