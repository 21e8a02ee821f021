import type { BrowserWindow } from 'electron'
import { expect, test } from 'vitest'
import { setMainWindow } from '../ipc.ts'
import * as electron from '../testing/electron.ts'
import { temporaryFolder } from '../testing/temporary-folder.ts'
import { getCurrentEnvironment, registerEnvironmentIpc } from './environment.ts'

test('the chosen environment is kept and Kivo restarts in it, without the link of this run', () => {
  electron.app.getPath.mockReturnValue(temporaryFolder())
  const window = new electron.BrowserWindow()
  setMainWindow(window as unknown as BrowserWindow)
  registerEnvironmentIpc()
  const apply = (environment: string) =>
    electron.ipcMain.call(
      'kivo:environment:apply-switch',
      { sender: window.webContents, senderFrame: { parent: null, url: 'app://kivo/' } },
      environment,
    )
  expect(getCurrentEnvironment()).toBe('staging')
  apply('elsewhere')
  expect(electron.app.exit).not.toHaveBeenCalled()

  process.argv = ['kivo', '--flag', 'kivo://auth/1']
  apply('mock')
  expect(getCurrentEnvironment()).toBe('mock')
  expect(electron.app.relaunch).toHaveBeenCalledWith({ args: ['--flag'] })
  expect(electron.app.exit).toHaveBeenCalledOnce()
})
