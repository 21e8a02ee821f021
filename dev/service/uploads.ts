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

const uploadFields = {
  fileName: filledText,
  uploadId: filledText,
  key: filledText,
  requestId: filledText,
}

/** Files that come in signed parts. */
export function addMultipartUpload(calls: Calls, storage: Storage) {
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

function tagOf(bytes: Buffer): string {
  return createHash('md5').update(bytes).digest('hex')
}
