import { expect, test, vi } from 'vitest'
import type { RuntimeEnvironment } from '../../../bridge/api.ts'
import { createEnvironmentSwitchStore } from './store.ts'

test('switches to what was last asked for, once the user agrees and nothing runs', async () => {
  let request: (target: RuntimeEnvironment) => void = () => {}
  let isBusy = true
  const applySwitch = vi.fn(() => Promise.reject(new Error('no answer')))
  const store = createEnvironmentSwitchStore({
    bridge: {
      current: 'staging',
      applySwitch,
      onSwitchRequested(handler) {
        request = handler
        return () => {}
      },
    },
    isBusy: () => isBusy,
  })
  store.getState().init()

  request('mock')
  expect(store.getState()).toMatchObject({ busyBlockOpen: true, confirmOpen: false })

  isBusy = false
  request('mock')
  request('production')
  vi.spyOn(console, 'error').mockImplementation(() => {})
  await store.getState().confirm()
  await store.getState().confirm()
  expect(applySwitch.mock.calls).toEqual([['production']])
  expect(store.getState().confirmOpen).toBe(false)
})
