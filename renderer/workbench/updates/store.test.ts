import { trackBi } from 'kivo-shared/analytics/tracker.ts'
import { beforeEach, expect, test, vi } from 'vitest'
import type { BridgeResult, UpdateState } from '../../../bridge/api.ts'
import { createUpdateStore } from './store.ts'

vi.mock('kivo-shared/analytics/tracker.ts')

const info = { version: '1.1.0', buildNumber: 5 }
const forced = { currentBuild: 4, info: { ...info, minimalBuildNumber: 5 } }

async function setUp() {
  let push: (state: UpdateState) => void = () => {}
  const ok = () => Promise.resolve<BridgeResult>({ ok: true })
  const bridge = {
    getState: () => Promise.resolve<UpdateState>({ status: 'idle' }),
    check: vi.fn(ok),
    download: vi.fn(ok),
    install: vi.fn(ok),
    onStateChange(listener: typeof push) {
      push = listener
      return () => {}
    },
  }
  const work = { isBusy: false }
  const store = createUpdateStore({ bridge, isBusy: () => work.isBusy })
  await store.getState().init()
  return { bridge, work, store, push: (state: UpdateState) => push(state) }
}

const events = () =>
  vi
    .mocked(trackBi)
    .mock.calls.map(([name, fields]) => `${name} ${String(Reflect.get(fields ?? {}, 'result'))}`)

beforeEach(() => {
  vi.clearAllMocks()
})

test('a forced update waits until nothing runs, then blocks and installs by itself', async () => {
  const { bridge, work, store, push } = await setUp()
  const isBlocking = () => store.getState().forceDialogOpen

  work.isBusy = true
  push({ status: 'available', ...forced })
  expect(store.getState().blockNewSessionIfForced()).toBe(true)
  expect(isBlocking()).toBe(false)
  push({ status: 'ready', ...forced })
  expect(bridge.install).not.toHaveBeenCalled()

  for (const isBusy of [false, true, false]) {
    work.isBusy = isBusy
    store.getState().notifyBusyChanged()
    expect(isBlocking()).toBe(!isBusy)
  }

  push({ status: 'checking', currentBuild: 4 })
  expect(isBlocking()).toBe(false)
  push({ status: 'ready', ...forced })
  push({ status: 'ready', ...forced })
  expect(bridge.install).toHaveBeenCalledOnce()

  push({ status: 'available', currentBuild: 5, info: forced.info })
  expect(store.getState().blockNewSessionIfForced()).toBe(false)
})

test.each([
  ['before the answer', true, true, 'latest', 'latest'],
  ['after the answer', false, true, 'unknown', 'latest'],
  ['after a failed answer', false, false, 'failed', 'failed'],
])('a check that the shell ends %s is reported once', async (_, early, ok, result, reported) => {
  const { bridge, store, push } = await setUp()
  bridge.check.mockImplementation(() => {
    push({ status: 'checking' })
    if (early) push({ status: 'idle' })
    return Promise.resolve({ ok })
  })

  expect(await store.getState().check()).toBe(result)
  if (!early) push({ status: 'idle' })
  expect(events()).toEqual([`DESKTOP_UPDATE_CHECK_RESULT ${reported}`])
})

test('a shell that fails to answer counts as a failure that can be tried again', async () => {
  const { bridge, store, push } = await setUp()
  const { check, download, confirmInstall } = store.getState()
  for (const call of [bridge.check, bridge.download, bridge.install]) {
    call.mockRejectedValueOnce(new Error('no answer'))
  }
  expect(await check()).toBe('failed')

  push({ status: 'available', info })
  await download()
  expect(store.getState().state).toMatchObject({
    status: 'error',
    info,
    error: { stage: 'download' },
  })

  push({ status: 'ready', info })
  store.getState().dismissFailureDialog()
  await confirmInstall()
  expect(store.getState().state).toMatchObject({ status: 'error', error: { stage: 'install' } })
})

test('asks before an installation interrupts what runs', async () => {
  const { bridge, work, store, push } = await setUp()
  push({ status: 'ready', info })
  work.isBusy = true
  store.getState().requestInstall()
  expect(store.getState().recordingConfirmOpen).toBe(true)
  expect(bridge.install).not.toHaveBeenCalled()

  void store.getState().confirmInstall()
  expect(store.getState().recordingConfirmOpen).toBe(false)
  expect(bridge.install).toHaveBeenCalledOnce()
})
