import { randomUUID } from 'node:crypto'
import type {
  AbortMultipartUploadRequest,
  CompleteMultipartUploadReply,
  CompleteMultipartUploadRequest,
  InitMultipartUploadRequest,
  MultipartUpload,
  PartUploadUrlReply,
  PartUploadUrlRequest,
} from 'kivo-shared/api/uploads.ts'
import type { Calls, ServiceContext } from './calls.ts'
import { filledText, listOf, number, record, text } from './fields.ts'
import { Refusal } from './refusal.ts'
import type { Parts } from './files/stored-file.ts'
import type { Storage } from './storage.ts'

interface Part {
  ETag: string
  bytes: Buffer
}

/** Every part but the last must have this size at least. */
const SMALLEST_PART_BYTES = 5 * 1024 * 1024

const uploadFields = {
  fileName: filledText,
  uploadId: filledText,
  key: filledText,
  requestId: filledText,
}

/** Files that are uploaded in parts, each to an address of its own. */
export function addMultipartUpload(calls: Calls, storage: Storage) {
  const uploads = new Map<string, { fileType: string; parts: Map<number, Part> }>()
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

  calls.post<InitMultipartUploadRequest>(
    '/init-multipart-upload',
    { fileName: filledText, fileType: text, requestId: filledText },
    ({ fields: { fileName, fileType } }): MultipartUpload => {
      const uploadId = randomUUID()
      uploads.set(uploadId, { fileType, parts: new Map() })
      return { uploadId, key: keyFor(fileName) }
    },
    options,
  )

  calls.post<PartUploadUrlRequest>(
    '/get-part-upload-url',
    { ...uploadFields, partNumber: number },
    ({ fields: { uploadId, partNumber }, apiOrigin }): PartUploadUrlReply => {
      uploadOf(uploadId)
      const query = new URLSearchParams({ uploadId, partNumber: String(partNumber) })
      return { uploadURL: `${apiOrigin}/upload-part?${query.toString()}` }
    },
    options,
  )

  calls.raw('PUT', '/upload-part', async (context) => {
    const { uploadId, partNumber } = context.req.query()
    const part = { ETag: randomUUID(), bytes: await bodyOf(context) }
    uploadOf(uploadId).parts.set(Number(partNumber), part)
    return new Response(null, { headers: { ETag: `"${part.ETag}"` } })
  })

  calls.post<CompleteMultipartUploadRequest>(
    '/complete-multipart-upload',
    { ...uploadFields, parts: listOf(record({ PartNumber: number, ETag: filledText })) },
    ({ fields: { uploadId, key, parts }, apiOrigin }): CompleteMultipartUploadReply => {
      const upload = uploadOf(uploadId)
      const listed = parts.map(({ PartNumber, ETag }, index) => {
        const part = upload.parts.get(PartNumber)
        const isLast = index === parts.length - 1
        if (part?.ETag !== ETag || PartNumber <= (parts[index - 1]?.PartNumber ?? 0)) {
          throw new Refusal(400, `Part ${PartNumber} isn't what was sent`, null, 400)
        }
        if (!isLast && part.bytes.length < SMALLEST_PART_BYTES) {
          throw new Refusal(400, `Part ${PartNumber} is too small`, null, 400)
        }
        return part.bytes
      })
      uploads.delete(uploadId)
      const path = storage.save(key, { bytes: joined(listed), type: upload.fileType })
      return { downloadUrl: encodeURI(apiOrigin + path) }
    },
    options,
  )

  calls.post<AbortMultipartUploadRequest>(
    '/abort-multipart-upload',
    uploadFields,
    ({ fields: { uploadId } }) => {
      uploadOf(uploadId)
      uploads.delete(uploadId)
      return {}
    },
    options,
  )
}

/** Reads Node's own request, which is several times as fast as Hono's copy of it. */
async function bodyOf({ env }: ServiceContext): Promise<Buffer> {
  const chunks: Buffer[] = []
  for await (const chunk of env.incoming) chunks.push(chunk as Buffer)
  return Buffer.concat(chunks)
}

/** Parts as one file, without copying them. */
function joined(parts: readonly Buffer[]): Parts {
  return {
    length: parts.reduce((length, part) => length + part.length, 0),
    *read(start, end) {
      let offset = 0
      for (const part of parts) {
        yield part.subarray(Math.max(0, start - offset), Math.max(0, end - offset))
        offset += part.length
      }
    },
  }
}

export function headerFaults(headers: Headers, rules: Record<string, RegExp>): string[] {
  return Object.entries(rules)
    .filter(([name, pattern]) => !pattern.test(headers.get(name) ?? ''))
    .map(([name]) => `header "${name}" is missing or wrong`)
}

export function bearer(scheme: string) {
  return (headers: Headers) => {
    const [given, token = ''] = headers.get('authorization')?.split(' ') ?? []
    return given === scheme ? token : ''
  }
}

export function keyFor(fileName: string): string {
  return `uploads/${randomUUID()}/${fileName.replaceAll(/[^\p{L}\p{N}.-]+/gu, '-')}`
}
