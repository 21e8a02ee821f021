import { expect, test } from 'vitest'
import { app } from '../testing/electron.ts'
import { openInterface } from '../testing/interface.ts'
import { temporaryFolder } from '../testing/temporary-folder.ts'
import { getCurrentEnvironment, registerEnvironmentIpc } from './environment.ts'

test('the chosen environment is kept and Kivo restarts in it, without the link of this run', () => {
  app.getPath.mockReturnValue(temporaryFolder())
  registerEnvironmentIpc()
  const { call } = openInterface()
  const apply = (environment: string) => call('kivo:environment:apply-switch', environment)
  expect(getCurrentEnvironment()).toBe('staging')
  apply('elsewhere')
  expect(app.exit).not.toHaveBeenCalled()

  process.argv = ['kivo', '--flag', 'kivo://auth/1']
  apply('mock')
  expect(getCurrentEnvironment()).toBe('mock')
  expect(app.relaunch).toHaveBeenCalledWith({ args: ['--flag'] })
  expect(app.exit).toHaveBeenCalledOnce()
})
