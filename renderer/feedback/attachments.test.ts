import { expect, test } from 'vitest'
import { attachmentRefusal, isAttachable, type AttachmentKind } from './attachments.ts'

const MiB = 1024 * 1024
const fileOf = (type: string, size = 1, name = '') => ({ name, type, size }) as File

test.each<[type: string, size: number, others: AttachmentKind[], refusal?: string]>([
  ['image/png', 5 * MiB, ['image', 'image']],
  ['image/png', 5 * MiB + 1, [], 'exceed_size image 5MB'],
  ['video/mp4', 20 * MiB, []],
  ['video/mp4', 20 * MiB + 1, ['image'], 'exceed_size video 20MB'],
  ['video/mp4', 1, ['image'], 'type_failed'],
  ['image/png', 1, ['video'], 'type_failed'],
  ['image/png', 1, ['image', 'image', 'image'], 'exceed_image_count'],
  ['video/mp4', 1, ['video'], 'exceed_video_count'],
])('adding %s of %i bytes to %j is refused with: %s', (type, size, others, refusal) => {
  const entries = others.map((other) => ({ type: other }))
  const answer = attachmentRefusal(fileOf(type, size), entries)?.join(' ')
  expect(answer?.replace('kivo_dashboard_0_1_0_attachment_upload_', '')).toBe(refusal)
})

test.each([
  ['image/heic', 'a.heic', true],
  ['', 'FILM.MOV', true],
  ['application/pdf', 'a.pdf', false],
])('a file of type "%s" called %s can be attached: %s', (type, name, answer) => {
  expect(isAttachable(fileOf(type, 1, name))).toBe(answer)
})
