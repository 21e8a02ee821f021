import { Realtime, type TokenDetails } from 'ably'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type Service, startService } from './service.ts'
import { clientOf, signedHeaders } from './testing.ts'

let service: Service
beforeAll(async () => {
  service = await startService({ apiPort: 0, sitePort: 0 })
})
afterAll(() => service.close())

function connect(token: string, firstTokens: string[] = []) {
  return new Realtime({
    endpoint: '127.0.0.1',
    port: service.apiPort,
    tls: false,
    useBinaryProtocol: false,
    fallbackHosts: [],
    logLevel: 0,
    authCallback(_, complete) {
      const given = firstTokens.shift()
      if (given) return complete(null, given)
      const request = { method: 'POST', headers: signedHeaders(token) }
      fetch(`${service.apiUrl}/api/ably/auth`, request)
        .then(async (reply) => complete(null, (await reply.json()) as TokenDetails))
        .catch((error: Error) => complete(error.message, null))
    },
  })
}

test('brings notices to the user they are for, through the real client', async () => {
  const mira = connect(service.signIn())
  const jonas = connect(service.signIn('10517342'), ['of-yesterday'])
  const heard: string[] = []
  for (const [client, userId] of [
    [mira, '10482716'],
    [jonas, '10517342'],
  ] as const) {
    await client.channels.get(`user:${userId}`).subscribe(({ name, data }) => {
      heard.push(`${userId} ${name} ${data}`)
    })
  }

  await clientOf(service.apiUrl, service.signIn()).post('/api/folder/create', { name: 'Spring' })
  await service.push('NOTE_CHANGED', { operation: 'CREATE' })
  await service.push('NOTE_CHANGED', { operation: 'DELETE' }, '10517342')
  await expect
    .poll(() => heard.toSorted())
    .toEqual([
      '10482716 FOLDER_CHANGED {"operation":"CREATE","sourceDeviceId":"desk-1"}',
      '10482716 NOTE_CHANGED {"operation":"CREATE"}',
      '10517342 NOTE_CHANGED {"operation":"DELETE"}',
    ])

  await expect(jonas.channels.get('user:10482716').attach()).rejects.toThrow('Not your channel')
  expect(service.complaints).toHaveLength(1)
  mira.close()
  jonas.close()
})
