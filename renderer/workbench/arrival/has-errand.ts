import { ssCollectLink, ssIsRegister, ssPendingSubscribe } from 'kivo-shared/storage.ts'
import { ssDesktopQuota, ssDesktopSubscribe } from '../../billing/hand-off/intents.ts'

/**
 * Whether the user has come for something, such as a plan or a shared note. Its dialogs may follow only once the plan
 * is known.
 */
export const hasErrand = (): boolean =>
  [ssCollectLink, ssDesktopQuota, ssDesktopSubscribe, ssIsRegister, ssPendingSubscribe].some(
    (item) => item.get() !== null,
  )
