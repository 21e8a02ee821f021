import { PauseInterrupt, UploadError } from './errors.ts'
import type { SignRefreshReason } from './events.ts'
import { classifyPutFailure, isDeadSessionStatus } from './gcs-transport.ts'
import { MAX_NETWORK_RETRIES, type RetryOptions, withRetries } from './retries.ts'
import { objectKeyFromAuth, type UploadAuth } from './upload-auth.ts'
import type { UploadImpl } from './upload.ts'

/** A resumable session. Its address is the one that opens it until it is open. */
export interface Session {
  sessionUrl: string
  chunkSize: number
  expiration?: string
}

/** From which byte on a session is to be fed. */
interface Place {
  session: Session
  offset: number
}

/** How often in a row ground may be lost without a byte that was never confirmed before. */
const MAX_SETBACKS = 5

/** The road of one upload's bytes to the bucket, one request at a time. */
export class Transfer {
  readonly #upload: UploadImpl
  /** How far the bucket has ever come, in whichever session. */
  #furthest = 0
  #setbacks = 0

  constructor(upload: UploadImpl) {
    this.#upload = upload
  }

  async putSignedUrl({ signedUrl }: UploadAuth): Promise<void> {
    if (!signedUrl) throw new Error('signedUrl Upload Auth missing signedUrl')
    const upload = this.#upload
    const file = upload.requireFile()
    // Chromium sends a slice of a file twice as quickly as the file itself.
    const body = file.slice(0, file.size, file.type)
    const startTime = upload.beginChunk(0, 1, file.size)
    await withRetries(
      async () => {
        const { status } = await upload.gcsTransport.put({
          url: signedUrl,
          body,
          signal: upload.cancelSignal,
          onProgress: (loaded, total) => upload.emit('progress', { loaded, total }),
        })
        // "Incomplete" is no success, and there is no session to go on with.
        if (status === 308) throw classifyPutFailure(status, false)
      },
      { onRetry: this.chunkRetryHook(0), afterBackoff: () => upload.throwIfCancelled() },
    )
    upload.endChunk(0, startTime)
  }

  /** Opens the session of a new upload. */
  async openSession(auth: UploadAuth): Promise<Place> {
    if (isExpired(auth)) return this.#startOver(auth)
    try {
      const session = await this.initiateSession(auth)
      this.persistRecord(session, auth)
      return { session, offset: 0 }
    } catch (failure) {
      if (isSessionGone(failure)) return this.#startOver(auth)
      throw failure
    }
  }

  /** Goes on with the session of an earlier run. */
  async putRestoredResumable(session: Session): Promise<void> {
    const place = await this.#placeIn(session).catch((failure) => {
      if (isSessionGone(failure)) return this.#startOver(session)
      throw failure
    })
    await this.putResumable(place.session, place.offset)
  }

  async #placeIn(session: Session): Promise<Place> {
    if (isExpired(session)) {
      throw new UploadError('SESSION_GONE', 'restored resumable session expired')
    }
    return { session, offset: await this.queryConfirmedOffset(session.sessionUrl) }
  }

  /** Sends chunk after chunk until the object is complete. */
  async putResumable(session: Session, startOffset: number): Promise<void> {
    const upload = this.#upload
    const total = upload.requireFile().size
    let place: Place = { session, offset: startOffset }
    while (place.offset < total) {
      try {
        upload.throwIfCancelled()
        place.offset = (await upload.waitIfPaused())
          ? await this.realignAfterPause(place.session, total)
          : await this.#nextOffset(place)
      } catch (failure) {
        if (isSessionGone(failure)) place = await this.#startOver(place.session)
        // The pause is still in force, and the next round waits for its end.
        else if (!(failure instanceof PauseInterrupt)) throw failure
      }
    }
  }

  async #nextOffset({ session, offset }: Place): Promise<number> {
    if (isExpired(session)) throw new UploadError('SESSION_GONE', 'resumable session expired')
    const next = await this.uploadChunk(session, offset)
    if (next > this.#furthest) {
      this.#furthest = next
      this.#setbacks = 0
    } else if (next <= offset) {
      this.#countSetback(new UploadError('NETWORK', 'GCS keeps losing bytes that it had confirmed'))
    }
    return next
  }

  /** Sends one chunk and gives the offset of the next; the file's size means a complete object. */
  async uploadChunk(session: Session, startOffset: number): Promise<number> {
    const upload = this.#upload
    if (upload.pauseSignal.aborted) throw new PauseInterrupt()

    const { sessionUrl, chunkSize } = session
    const total = upload.requireFile().size
    const index = Math.floor(startOffset / chunkSize)
    const size = Math.min(chunkSize, total - startOffset)
    const startTime = upload.beginChunk(index, Math.ceil(total / chunkSize), size)
    let offset = startOffset
    const next = await withRetries(
      async () => (offset < total ? this.#putChunk(session, offset) : total),
      {
        // What the bucket got of the last attempt is not sent again.
        onAttemptStart: async (attempt) => {
          if (attempt > 0) offset = await this.queryConfirmedOffset(sessionUrl)
        },
        onRetry: this.chunkRetryHook(index),
        afterBackoff: async () => {
          upload.throwIfCancelled()
          if (await upload.waitIfPaused()) await this.realignAfterPause(session, total)
        },
      },
    )
    upload.endChunk(index, startTime)
    return next
  }

  async #putChunk({ sessionUrl, chunkSize }: Session, start: number): Promise<number> {
    const upload = this.#upload
    const file = upload.requireFile()
    const total = file.size
    const afterChunk = Math.min(start + chunkSize, total)
    const { status, confirmedEnd = afterChunk - 1 } = await upload.gcsTransport.put({
      url: sessionUrl,
      body: file.slice(start, afterChunk),
      contentRange: { start, end: afterChunk - 1, total },
      signal: upload.cancelSignal,
      pauseSignal: upload.pauseSignal,
      onProgress: (loaded) =>
        upload.emit('progress', { loaded: Math.min(start + loaded, total), total }),
    })
    if (isDeadSessionStatus(status)) {
      throw new UploadError('SESSION_GONE', 'resumable session is dead (204 no-op)')
    }
    if (isComplete(status)) return afterChunk

    // At the file's end an answer that leaves the object open can't be the last word.
    const isAtEnd = confirmedEnd + 1 >= total
    const next = isAtEnd ? await this.queryConfirmedOffset(sessionUrl) : confirmedEnd + 1
    if (next <= start) throw new UploadError('NETWORK', 'GCS kept nothing of the chunk')
    return next
  }

  /** Asks how many leading bytes the bucket has; the file's size means a complete object. */
  async probeOnce(sessionUrl: string): Promise<number> {
    const upload = this.#upload
    const total = upload.requireFile().size
    const { status, confirmedEnd = -1 } = await upload.gcsTransport.put({
      url: sessionUrl,
      body: new Blob(),
      contentRange: { total },
      signal: upload.cancelSignal,
      pauseSignal: upload.pauseSignal,
    })
    if (isComplete(status)) return total
    if (status !== 308) {
      throw new UploadError('SESSION_GONE', `probe returned unexpected status ${status}`)
    }
    if (confirmedEnd + 1 < total) return confirmedEnd + 1
    throw new UploadError('NETWORK', 'GCS has every byte but no complete object')
  }

  /** The same, and once more after each pause that interrupts it. */
  async queryConfirmedOffset(sessionUrl: string): Promise<number> {
    for (;;) {
      try {
        return await this.probeOnce(sessionUrl)
      } catch (failure) {
        if (!(failure instanceof PauseInterrupt)) throw failure
        await this.#upload.waitIfPaused()
      }
    }
  }

  /** The bucket's offset after a pause, which the owner's display follows at once. */
  async realignAfterPause({ sessionUrl }: Session, total: number): Promise<number> {
    const loaded = await this.queryConfirmedOffset(sessionUrl)
    this.#upload.emit('progress', { loaded, total })
    return loaded
  }

  async initiateSession(auth: UploadAuth): Promise<Session> {
    const upload = this.#upload
    const session = sessionFromAuth(auth)
    const throwIfCancelled = () => upload.throwIfCancelled()
    const sessionUrl = await withRetries(
      () => upload.gcsTransport.initiateResumable(session.sessionUrl, upload.cancelSignal),
      {
        onAttemptStart: throwIfCancelled,
        onRetry: () => void (upload.retryCount += 1),
        afterBackoff: throwIfCancelled,
      },
    )
    upload.throwIfCancelled()
    return { ...session, sessionUrl }
  }

  /** Opens another session for the same file. What the old one held is lost. */
  async renewSession(reason: SignRefreshReason): Promise<Session> {
    const upload = this.#upload
    const auth = await upload.requestUploadAuth().catch((cause) => {
      throw new UploadError('SESSION_GONE', 're-auth after session loss failed', { cause })
    })
    upload.throwIfCancelled()
    if (auth.uploadMode !== 'resumable' || !auth.sessionUrl || !auth.chunkSize) {
      const message = 're-auth did not return a usable resumable session'
      throw new UploadError('SESSION_GONE', message)
    }
    upload.applyObjectPropsFromAuth(auth)
    const session = await this.initiateSession(auth)
    // The clock is heard once, then the bucket alone says when a session is over: the clock may be
    // ahead, and a file that takes longer than a session lasts would start over again and again.
    if (reason === 'EXPIRED' || isExpired(session)) delete session.expiration
    this.persistRecord(session, auth)
    upload.emitLifecycle({ type: 'sign-refresh', reason, objectKey: upload.objectKey })
    return session
  }

  persistRecord({ sessionUrl, chunkSize, expiration }: Session, auth: UploadAuth) {
    const { fileKey, uploadStore } = this.#upload
    const fileSize = this.#upload.requireFile().size
    const objectKey = objectKeyFromAuth(auth)
    uploadStore?.save({ fileKey, sessionUrl, chunkSize, fileSize, objectKey, expiration })
  }

  chunkRetryHook(chunkIndex: number): RetryOptions['onRetry'] {
    return (attempt, delayMs, failure) => {
      this.#upload.retryCount += 1
      this.#upload.emitLifecycle({
        type: 'chunk-retry',
        chunkIndex,
        attempt,
        maxAttempts: MAX_NETWORK_RETRIES,
        reason: failure instanceof UploadError ? failure.code : 'UNKNOWN',
        delayMs,
      })
    }
  }

  /** Replaces a session that is lost, and finds out where the new one begins. */
  async #startOver(lost: { expiration?: string }): Promise<Place> {
    const reason = isExpired(lost) ? 'EXPIRED' : 'SESSION_GONE'
    this.#countSetback(new UploadError('SESSION_GONE', 'resumable sessions keep getting lost'))
    const session = await this.renewSession(reason)
    return { session, offset: await this.queryConfirmedOffset(session.sessionUrl) }
  }

  #countSetback(failure: UploadError) {
    if (this.#setbacks === MAX_SETBACKS) throw failure
    this.#setbacks += 1
  }
}

function sessionFromAuth({ sessionUrl, chunkSize, expiration }: UploadAuth): Session {
  if (!sessionUrl || !chunkSize) {
    throw new Error('resumable Upload Auth missing sessionUrl/chunkSize')
  }
  return { sessionUrl, chunkSize, expiration }
}

function isExpired({ expiration }: { expiration?: string }): boolean {
  return expiration !== undefined && Date.parse(expiration) <= Date.now()
}

function isComplete(status: number): boolean {
  return status === 200 || status === 201
}

function isSessionGone(failure: unknown): boolean {
  return failure instanceof UploadError && failure.code === 'SESSION_GONE'
}
