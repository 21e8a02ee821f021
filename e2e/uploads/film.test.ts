import { randomBytes } from 'node:crypto'
import { rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { FeedbackRequest } from 'kivo-shared/api/account.ts'
import { serverConfig } from '../../dev/service/config.ts'
import { expect, test } from '../journey.ts'
import { pickFile } from '../page.ts'

test.override({ options: { signedIn: true } })

test('a film from the disk arrives whole, in parts', async ({ service, openKivo }) => {
  service.answer('/api/config/list', {
    ...serverConfig('http://127.0.0.1:9001'),
    ENABLE_GCS_UPLOAD: false,
  })
  const { page } = await openKivo()
  const film = randomBytes(12 * 1024 * 1024)
  const path = join(tmpdir(), `kivo-film-${process.pid}.mp4`)
  await writeFile(path, film)

  await page.getByRole('button', { name: 'Feedback' }).click()
  await page.getByRole('button', { name: 'Attachment' }).waitFor()
  await pickFile(page, path)
  await page.getByText(/^kivo-film-/).waitFor()
  await page.getByRole('textbox').last().fill('It flickers')
  await page.getByRole('button', { name: 'Confirm' }).click()

  const { attachments } = (await service.received('/api/user/feedback/submit')) as FeedbackRequest
  const arrived = await fetch(service.apiUrl + new URL(attachments![0]!).pathname)
  expect(film.equals(Buffer.from(await arrived.arrayBuffer()))).toBe(true)
  const sizes = service.requests('/upload-part').map(({ headers }) => headers['content-length'])
  expect(sizes).toEqual(['5242880', '5242880', '2097152'])
  await rm(path)
})
