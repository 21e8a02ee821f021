import { randomBytes } from 'node:crypto'
import { rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { FeedbackRequest } from 'kivo-shared/api/account.ts'
import { serverConfig } from '../../dev/service/config.ts'
import { expect, test } from '../journey.ts'
import { pickFile } from '../page.ts'

const MiB = 1024 * 1024

test.override({ options: { signedIn: true } })

test.for<[way: string, toBucket: boolean, path: string]>([
  ['in signed parts', false, '/upload-part'],
  ['to the cloud bucket', true, '/bucket/session'],
])('a film from the disk arrives whole, %s', async ([, toBucket, path], { service, openKivo }) => {
  const config = { ...serverConfig('http://127.0.0.1:9001'), ENABLE_GCS_UPLOAD: toBucket }
  service.answer('/api/config/list', config)
  const { page } = await openKivo()
  const film = randomBytes(12 * MiB)
  const file = join(tmpdir(), `kivo-film-${process.pid}.mp4`)
  await writeFile(file, film)

  await page.getByRole('button', { name: 'Feedback' }).click()
  await page.getByRole('button', { name: 'Attachment' }).waitFor()
  await pickFile(page, file)
  await page.getByText(/^kivo-film-/).waitFor()
  await page.getByRole('textbox').last().fill('It flickers')
  await page.getByRole('button', { name: 'Confirm' }).click()

  const { attachments } = (await service.received('/api/user/feedback/submit')) as FeedbackRequest
  const arrived = await fetch(service.apiUrl + new URL(attachments![0]!).pathname)
  expect(film.equals(Buffer.from(await arrived.arrayBuffer()))).toBe(true)
  const sent = service.requests(path).map(({ headers }) => Number(headers['content-length']))
  expect(sent.reduce((sum, size) => sum + size, 0)).toBe(film.length)
  await rm(file)
})
