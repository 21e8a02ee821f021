import { expect, test } from 'vitest'
import { resolveDesktopClientInfo } from './client-info.ts'

test.each([
  ['win32', 'website', ['Windows 10.0.22631', '6', 'Desktop website']],
  ['darwin', 'mas', ['MacOS 10.0.22631', '5', 'Desktop mas']],
  ['linux', 'debug', ['MacOS 10.0.22631', '5', 'Desktop website']],
])('names the desktop client on %s (%s)', (platform, desktopChannel, named) => {
  const system = { platform, osVersion: '10.0.22631' }
  const info = resolveDesktopClientInfo({ system, desktopChannel, buildVersion: '4' })
  expect([info.deviceType, info.devicePlatform, info.channel]).toEqual(named)
})
