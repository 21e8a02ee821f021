import { createHash, randomUUID } from 'node:crypto'
import type { Calls } from './calls.ts'
import { filledText, listOf, number, record, text } from './fields.ts'
import { Refusal } from './refusal.ts'
import type { Storage } from './storage.ts'

interface PartUpload {
  fileName: string
  uploadId: string
  key: string
  requestId: string
}

interface UploadedPart {
  PartNumber: number
  ETag: string
}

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

const uploadFields = {
  fileName: filledText,
  uploadId: filledText,
  key: filledText,
  requestId: filledText,
}

/** Both ways in which a file reaches the service: in signed parts, and through the bucket. */
export function addUploadCalls(calls: Calls, storage: Storage) {
  addMultipartUpload(calls, storage)
  addBucketUpload(calls, storage)
}

function addMultipartUpload(calls: Calls, storage: Storage) {
  const uploads = new Map<string, { fileType: string; parts: Map<number, Buffer> }>()
  const options = {
    bare: true,
    token: bearer('Web'),
    headers: (headers: Headers) => headerFaults(headers, { 'X-User-ID': /./ }),
  }

  function uploadOf(uploadId = '') {
    const upload = uploads.get(uploadId)
    if (!upload) throw new Refusal(404, 'No such upload', null, 404)
    return upload
  }

  calls.post<{ fileName: string; fileType: string; requestId: string }>(
    '/init-multipart-upload',
    { fileName: filledText, fileType: text, requestId: filledText },
    ({ fields: { fileName, fileType } }) => {
      const uploadId = randomUUID()
      uploads.set(uploadId, { fileType, parts: new Map() })
      return { uploadId, key: keyFor(fileName) }
    },
    options,
  )

  calls.post<PartUpload & { partNumber: number }>(
    '/get-part-upload-url',
    { ...uploadFields, partNumber: number },
    ({ fields: { uploadId, partNumber }, apiOrigin }) => {
      uploadOf(uploadId)
      const query = new URLSearchParams({ uploadId, partNumber: String(partNumber) })
      return { uploadURL: `${apiOrigin}/upload-part?${query.toString()}` }
    },
    options,
  )

  calls.raw('PUT', '/upload-part', async ({ req }) => {
    const bytes = Buffer.from(await req.arrayBuffer())
    uploadOf(req.query('uploadId')).parts.set(Number(req.query('partNumber')), bytes)
    return new Response(null, { headers: { ETag: `"${tagOf(bytes)}"` } })
  })

  calls.post<PartUpload & { parts: UploadedPart[] }>(
    '/complete-multipart-upload',
    { ...uploadFields, parts: listOf(record({ PartNumber: number, ETag: filledText })) },
    ({ fields: { uploadId, key, parts }, apiOrigin }) => {
      const upload = uploadOf(uploadId)
      const bytes = parts.map(({ PartNumber, ETag }, index) => {
        const part = upload.parts.get(PartNumber)
        if (!part || PartNumber !== index + 1 || ETag !== tagOf(part)) {
          throw new Refusal(400, `Part ${PartNumber} isn't what was sent`, null, 400)
        }
        return part
      })
      uploads.delete(uploadId)
      const file = { bytes: Buffer.concat(bytes), type: upload.fileType }
      return { downloadUrl: encodeURI(apiOrigin + storage.save(key, file)) }
    },
    options,
  )

  calls.post<PartUpload>(
    '/abort-multipart-upload',
    uploadFields,
    ({ fields: { uploadId } }) => {
      uploads.delete(uploadId)
      return {}
    },
    options,
  )
}

function addBucketUpload(calls: Calls, storage: Storage) {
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

function headerFaults(headers: Headers, rules: Record<string, RegExp>): string[] {
  return Object.entries(rules)
    .filter(([name, pattern]) => !pattern.test(headers.get(name) ?? ''))
    .map(([name]) => `header "${name}" is missing or wrong`)
}

function bearer(scheme: string) {
  return (headers: Headers) => {
    const [given, token = ''] = headers.get('authorization')?.split(' ') ?? []
    return given === scheme ? token : ''
  }
}

function keyFor(fileName: string): string {
  return `uploads/${randomUUID()}/${fileName.replaceAll(/[^\p{L}\p{N}.-]+/gu, '-')}`
}

function tagOf(bytes: Buffer): string {
  return createHash('md5').update(bytes).digest('hex')
}
