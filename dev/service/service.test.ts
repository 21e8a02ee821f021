import { createHash, randomBytes } from 'node:crypto'
import type { CurrentUserReply } from 'kivo-shared/api/account.ts'
import type {
  DesktopLoginReply,
  DesktopLoginSession,
  DesktopLoginStatus,
} from 'kivo-shared/api/sign-in.ts'
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest'
import { CUT_OFF, type Mishap, NO_ANSWER } from './control.ts'
import { type Service, startService } from './service.ts'
import { signatureOf } from './signature.ts'
import { clientOf, identity, signedHeaders } from './testing.ts'

let service: Service
beforeAll(async () => {
  service = await startService({ apiPort: 0, sitePort: 0 })
})
afterEach(() => service.reset())
afterAll(() => service.close())

test('signs as the client does', () => {
  const signed = { token: 'abc', timestamp: 1700000000000, devicePlatform: '6', lang: 'en' }
  expect(signatureOf(signed, ['note-1', 0, 0])).toBe('f25ed763daaeadae430432c38db22337')
})

test('signs a desktop in, and out again', async () => {
  const desktop = clientOf(service.apiUrl, '', identity)
  const verifier = randomBytes(32).toString('base64url')
  const state = randomBytes(24).toString('base64url')
  const { data: flow } = await desktop.post<DesktopLoginSession>('/api/auth/desktopLogin/create', {
    state,
    codeChallenge: createHash('sha256').update(verifier).digest('base64url'),
    desktopLoginUrl: `${service.siteUrl}/login`,
  })
  const { flowId, pollToken } = flow
  const status = async () =>
    (await desktop.get<DesktopLoginStatus>('/api/auth/desktopLogin/status', { flowId, pollToken }))
      .data
  expect(await status()).toEqual({ status: 'pending' })

  const form = new URLSearchParams({ userId: '10482716' })
  const page = await fetch(flow.loginUrl, { method: 'POST', body: form })
  const { code } = await status()
  expect(await page.text()).toContain(`state=${state}&amp;code=${code}`)

  const login = (codeVerifier: string) =>
    desktop.post<DesktopLoginReply>('/api/auth/desktopLogin/login', { flowId, code, codeVerifier })
  expect(await login(randomBytes(32).toString('base64url'))).toMatchObject({ rCode: 1 })
  const { token } = (await login(verifier)).data
  expect(await status()).toEqual({ status: 'consumed' })

  const session = clientOf(service.apiUrl, token)
  const { data } = await session.get<CurrentUserReply>('/api/auth/getCurrentUser')
  expect(data.user.name).toBe('Mira Lindqvist')
  await session.post('/api/auth/logout')
  expect(await session.get('/api/auth/getCurrentUser')).toMatchObject({ status: 401, rCode: 401 })

  const noor = clientOf(service.apiUrl, service.signIn('noor@mail.example'))
  await noor.post('/api/auth/deleteAccount')
  expect(await noor.post('/api/auth/logout')).toMatchObject({ status: 401 })
  expect(() => service.signIn('noor@mail.example')).toThrow('knows nobody')
  expect(service.complaints).toEqual([])
})

test('keeps what was wrong with a request', async () => {
  const headers = signedHeaders(service.signIn())
  const { smId: _, ...withoutSmId } = headers
  await clientOf(service.apiUrl, '', withoutSmId).get('/api/balance/detail')
  await clientOf(service.apiUrl, '', { ...headers, lang: 'de' }).get('/api/balance/detail')

  const client = clientOf(service.apiUrl, service.signIn())
  await client.get('/api/balance/details')
  const refused = await client.post('/api/user/invite/bind', { invitecode: 'SPRING' })
  expect(refused).toMatchObject({ rCode: 400 })

  expect(service.complaints).toEqual([
    'GET /api/balance/detail: header "smId" is missing',
    'GET /api/balance/detail: wrong signature',
    'GET /api/balance/details: no such call',
    'POST /api/user/invite/bind: unknown field "invitecode"',
    'POST /api/user/invite/bind: field "inviteCode" is missing',
  ])
})

test('answers, fails and waits as a test tells it', async () => {
  const path = '/api/balance/detail'
  const client = clientOf(service.apiUrl, service.signIn())
  const ask = () => client.get(path)

  service.fail(path, 2, 503)
  const statuses = [await ask(), await ask(), await ask()].map(({ status }) => status)
  expect(statuses).toEqual([503, 503, 200])

  service.fail(path, 1, NO_ANSWER)
  await expect(ask()).rejects.toThrow('fetch failed')
  const { noteId } = service.note('Onboarding handbook')
  service.fail('/api/note/*', 1, CUT_OFF)
  const renaming = client.post('/api/note/rename', { noteId, noteName: 'Handbook' }, noteId)
  await expect(renaming).rejects.toThrow('terminated')
  expect(service.note(noteId).name).toBe('Handbook')

  const mishaps: Mishap[] = [{ isAnswerLost: true }, { status: 503 }]
  service.schedule('/api/folder/create', () => mishaps.shift())
  const create = () => client.post('/api/folder/create', { name: 'Twice' })
  await expect(create()).rejects.toThrow('fetch failed')
  expect(await create()).toMatchObject({ status: 503 })
  expect(await create()).toMatchObject({ rCode: 3, status: 200 })

  const restore = service.answer(path, { rCode: 421, msg: 'Used up' })
  expect(await ask()).toMatchObject({ rCode: 421, msg: 'Used up' })
  restore()
  expect(await ask()).toMatchObject({ rCode: 0 })

  const letGo = service.delay(path, Infinity, 1)
  const held = ask()
  await ask()
  letGo()
  expect(await held).toMatchObject({ rCode: 0 })

  const binding = service.received('/api/user/invite/bind')
  await client.post('/api/user/invite/bind', { inviteCode: 'SPRING' })
  expect(await binding).toEqual({ inviteCode: 'SPRING' })
  expect(service.requests(path)).toHaveLength(8)
})

test('is steered by hand on its desk', async () => {
  const client = clientOf(service.apiUrl, service.signIn())
  const act = (fields: Record<string, string>) =>
    fetch(`${service.siteUrl}/desk`, { method: 'POST', body: new URLSearchParams(fields) })
  await act({ act: 'call', path: '/api/note/list', fate: 'HTTP 500', times: '1' })
  const statuses = [await client.get('/api/note/list'), await client.get('/api/note/list')]
  expect(statuses.map(({ status }) => status)).toEqual([500, 200])

  const { noteId } = service.note('Survey at the bus stop')
  const page = await act({ act: 'rename', noteId, who: '10482716' })
  expect(await page.text()).toContain('Renamed on the phone')
})

test('offers a release whose zip has the promised digest', async () => {
  interface Feed {
    version: string
    files: { url: string; sha512: string; size: number }[]
  }
  const query = 'platform=macos&channel=website&arch=arm64&current=1.0.0&currentBuild=4'
  const feed = async () => {
    const address = `${service.apiUrl}/api/desktop/update/getDesktopUpdateResult?${query}`
    return (await (
      await fetch(address, { headers: { Accept: 'application/json' } })
    ).json()) as Feed
  }
  expect((await feed()).version).toBe('1.0.0')

  service.offerUpdate({ version: '1.1.0', buildNumber: 5 })
  const release = await feed()
  expect(release.version).toBe('1.1.0')
  const zip = release.files.find(({ url }) => url.endsWith('.zip'))
  const file = Buffer.from(await (await fetch(zip?.url ?? '')).arrayBuffer())
  expect(file).toHaveLength(zip?.size ?? 0)
  expect(createHash('sha512').update(file).digest('base64')).toBe(zip?.sha512)
})
