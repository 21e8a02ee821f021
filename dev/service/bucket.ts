import { randomUUID } from 'node:crypto'
import type { Calls } from './calls.ts'
import { filledText, number, text } from './fields.ts'
import { Refusal } from './refusal.ts'
import type { Storage } from './storage.ts'
import { bearer, headerFaults, keyFor } from './uploads.ts'

interface FileToUpload {
  fileName: string
  fileSize: number
  mimeType: string
}

interface Transfer extends FileToUpload {
  key: string
  received: Buffer
}

/** Files from this size on are sent in chunks, in a session that can be resumed. */
const RESUMABLE_FROM_BYTES = 4 * 1024 * 1024
const CHUNK_BYTES = 1024 * 1024
const SESSION_LIFETIME_MS = 24 * 60 * 60 * 1000

/** Files that go to the cloud bucket, whole or in a session that can be resumed. */
export function addBucketUpload(calls: Calls, storage: Storage) {
  const transfers = new Map<string, Transfer>()

  function transferOf(id = '') {
    const transfer = transfers.get(id)
    if (!transfer) throw new Refusal(404, 'No such upload', null, 404)
    return transfer
  }

  function finish(id: string, { key, received, mimeType }: Transfer) {
    storage.save(key, { bytes: received, type: mimeType })
    transfers.delete(id)
  }

  calls.post<FileToUpload>(
    '/api/upload/getUploadAuth',
    { fileName: filledText, fileSize: number, mimeType: text },
    ({ fields, apiOrigin }) => {
      const id = randomUUID()
      const key = keyFor(fields.fileName)
      transfers.set(id, { ...fields, key, received: Buffer.alloc(0) })
      const target = { host: apiOrigin, bucket: 'files', fileNames: [{ target: key }] }
      if (fields.fileSize < RESUMABLE_FROM_BYTES) {
        return {
          uploadMode: 'signedUrl',
          signedUrl: `${apiOrigin}/bucket/file?id=${id}`,
          ...target,
        }
      }
      return {
        uploadMode: 'resumable',
        sessionUrl: `${apiOrigin}/bucket/start?id=${id}`,
        chunkSize: CHUNK_BYTES,
        expiration: new Date(Date.now() + SESSION_LIFETIME_MS).toISOString(),
        ...target,
      }
    },
    {
      bare: true,
      token: bearer('Bearer'),
      headers: (headers) => headerFaults(headers, bucketHeaders),
    },
  )

  calls.raw('PUT', '/bucket/file', async ({ req }) => {
    const id = req.query('id') ?? ''
    const transfer = transferOf(id)
    finish(id, { ...transfer, received: Buffer.from(await req.arrayBuffer()) })
    return new Response(null)
  })

  calls.raw('POST', '/bucket/start', ({ req }) => {
    const id = req.query('id') ?? ''
    transferOf(id)
    if (req.header('x-goog-resumable') !== 'start') return new Response(null, { status: 400 })
    const Location = new URL(`/bucket/session?id=${id}`, req.url).href
    return new Response(null, { status: 201, headers: { Location } })
  })

  calls.raw('PUT', '/bucket/session', async ({ req }) => {
    const id = req.query('id') ?? ''
    const transfer = transferOf(id)
    const chunk = Buffer.from(await req.arrayBuffer())
    const range = /^bytes (?:\*|(\d+)-(\d+))\/(\d+)$/.exec(req.header('content-range') ?? '')
    if (Number(range?.[3]) !== transfer.fileSize) return new Response(null, { status: 400 })

    // Bytes that are here already are skipped; a gap is answered with how far the file has come.
    const { length } = transfer.received
    const start = Number(range?.[1] ?? length)
    if (start <= length) {
      transfer.received = Buffer.concat([transfer.received, chunk.subarray(length - start)])
    }
    if (transfer.received.length >= transfer.fileSize) {
      finish(id, transfer)
      return new Response(null)
    }
    const confirmed = transfer.received.length
    const headers = confirmed > 0 ? { Range: `bytes=0-${confirmed - 1}` } : undefined
    return new Response(null, { status: 308, headers })
  })
}

const bucketHeaders = {
  deviceType: /^web$/,
  devicePlatform: /^web$/,
  clientVersion: /./,
  deviceId: /./,
}
