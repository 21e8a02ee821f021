import { beforeEach, expect, test, vi } from 'vitest'
import { createAuthState } from './auth-state.ts'

const user = { userId: 'mira', name: 'Mira', email: 'mira@kivo.example', portrait: '', authType: 3 }

function setUp(getTeamInfo = () => Promise.resolve(null)) {
  const deps = {
    getCurrentUser: () => Promise.resolve({ user: { ...user, authType: 3 as const } }),
    getTeamInfo,
    validateAndUpdatePreferences: vi.fn(),
    userStore: { updateUserInfo: vi.fn(), updateTeamInfo: vi.fn(), resetUserState: vi.fn() },
    resetPersonal: vi.fn(),
    resetSession: vi.fn(),
    identify: vi.fn(),
  }
  return { deps, ...createAuthState(deps) }
}

beforeEach(() => {
  localStorage.clear()
  sessionStorage.clear()
})

test('marks the first sign-in of a user on this device, and forgets what another one left', async () => {
  const { deps, restoreAuthState } = setUp()

  await restoreAuthState(true)
  expect(sessionStorage.getItem('is_first_login')).toBe('1')
  expect(deps.resetPersonal).toHaveBeenCalledTimes(1)

  await restoreAuthState()
  expect(sessionStorage.getItem('is_first_login')).toBe('1')
  await restoreAuthState(true)
  expect(sessionStorage.getItem('is_first_login')).toBeNull()
  expect(deps.resetPersonal).toHaveBeenCalledTimes(1)
})

test('a team that cannot be loaded does not keep the user out', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const { deps, restoreAuthState } = setUp(() => Promise.reject(new Error('busy')))

  await expect(restoreAuthState()).resolves.toMatchObject({ userId: 'mira' })
  expect(deps.userStore.updateUserInfo).toHaveBeenCalledWith(
    expect.objectContaining({ userid: 'mira', username: 'Mira' }),
  )
  expect(deps.userStore.updateTeamInfo).not.toHaveBeenCalled()
})

test('signing out removes the token and keeps who was here last', async () => {
  const { deps, restoreAuthState, clearAuthState } = setUp()
  await restoreAuthState(true)
  localStorage.setItem('token', 'abc')

  clearAuthState()
  expect(localStorage.getItem('token')).toBeNull()
  expect(localStorage.getItem('login_remember')).toBe('mira')
  expect(deps.userStore.resetUserState).toHaveBeenCalled()
  expect(deps.resetSession).toHaveBeenCalled()
  expect(deps.identify).toHaveBeenLastCalledWith(null)
})
