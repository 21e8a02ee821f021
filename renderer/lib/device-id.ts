import { describeError } from 'kivo-shared/describe-error.ts'
import { createStorage } from 'kivo-shared/storage.ts'
import { getBridge } from './bridge/get-bridge.ts'

/** How long the shell may take to tell the id before the page goes on without it. */
const SHELL_ANSWER_MS = 1000

const storedDeviceId = createStorage('app_device_id')
let deviceId: Promise<string> | undefined

/** This device's id. It always comes, and soon, since every signed request waits for it. */
export function resolveStableDeviceId(): Promise<string> {
  deviceId ??= findDeviceId()
  return deviceId
}

async function findDeviceId(): Promise<string> {
  const id = (await askBridge()) || storedDeviceId.get() || crypto.randomUUID()
  storedDeviceId.set(id)
  return id
}

async function askBridge(): Promise<string | undefined> {
  const tooLate = new Promise<undefined>((resolve) => {
    setTimeout(resolve, SHELL_ANSWER_MS)
  })
  try {
    return await Promise.race([getBridge().getStableDeviceId(), tooLate])
  } catch (error) {
    console.warn('[device-id] The shell has no device id:', describeError(error))
    return undefined
  }
}
