import { expect, test } from 'vitest'
import { app } from '../testing/electron.ts'
import { openInterface } from '../testing/interface.ts'
import {
  attachDeepLinkTarget,
  deliverFromArguments,
  handleSecondInstance,
  registerDeepLink,
} from './deep-link.ts'

test('links wait for the page; the last one counts', () => {
  registerDeepLink()
  deliverFromArguments(['kivo.exe', 'kivo://auth/1'])

  const { window, mainWindow } = openInterface()
  attachDeepLinkTarget(mainWindow)
  let isPrevented = false
  const event = { preventDefault: () => (isPrevented = true) }
  app.emit('open-url', event, 'kivo://auth/2')
  app.emit('open-url', event, 'https://auth/3')
  expect(isPrevented).toBe(true)
  expect(window.sent).toEqual([])

  window.webContents.emit('did-finish-load')
  window.webContents.emit('did-finish-load')
  expect(window.sent).toEqual([['kivo:deep-link', 'kivo://auth/2']])

  window.minimized = true
  handleSecondInstance(['kivo.exe', '--flag', 'kivo://auth/4', 'kivo://auth/5'])
  expect(window.minimized).toBe(false)
  expect(window.sent.slice(1)).toEqual([['kivo:deep-link', 'kivo://auth/4']])

  window.webContents.emit('render-process-gone')
  deliverFromArguments(['kivo://auth/6'])
  expect(window.sent).toHaveLength(2)
  window.webContents.emit('did-finish-load')
  expect(window.sent.at(-1)).toEqual(['kivo:deep-link', 'kivo://auth/6'])
})
