import { toast } from 'kivo-components/toast.tsx'
import { beforeEach, expect, test, vi } from 'vitest'
import { BusinessError, RequestError } from './requests/errors.ts'
import { tellFailure } from './tell-failure.ts'

vi.mock('../i18n/translate.ts', () => ({ translate: (key: string) => key }))
const tell = vi.spyOn(toast, 'error')
const refresh = vi.fn<() => void>()

const words = {
  failed: 'kivo_common_move_failed_toast',
  refused: 'kivo_dashboard_0_1_0_move_to_folder_failed',
  7: 'kivo_dashboard_0_1_0_already_in_folder',
} as const
const { failed, refused } = words
const refusal = (rCode: number, isGated = false) => new BusinessError(rCode, '', null, isGated)

beforeEach(() => {
  vi.clearAllMocks()
  vi.spyOn(console, 'error').mockReturnValue()
})

test.each<[string, Error, typeof words | { refused: typeof refused }, string | null, boolean]>([
  ['refused for a reason of its own', refusal(7), words, words[7], false],
  ['refused for another reason', refusal(8), words, refused, false],
  ['refused for want of a plan', refusal(420, true), words, null, false],
  ['lost on the way', new RequestError('No network'), words, failed, true],
  ['lost, which was told', new RequestError('No network'), { refused }, null, true],
  ['broken off by the service', new RequestError('Gateway', 504), words, failed, true],
  ['not understood', new RequestError('Bad request', 400), words, failed, false],
  ['stopped by a fault of our own', new TypeError('undefined'), words, failed, false],
])('finds the right message for a call that was %s', (_, error, said, text, isRefreshed) => {
  expect(tellFailure(error, '[test] It failed', said, refresh)).toBe(false)
  expect(tell.mock.calls).toEqual(text ? [[text]] : [])
  expect(refresh).toHaveBeenCalledTimes(Number(isRefreshed))
})
