import { CareerTypeEnum, FeedbackScene, FeedbackType } from 'kivo-shared/account-enums.ts'
import type {
  CareerRequest,
  CurrentUserReply,
  FeedbackRequest,
  InviteCodeRequest,
  LatestDesktopDownload,
  NewcomerCheckReply,
  NewcomerCheckRequest,
  NewcomerCompleteRequest,
} from 'kivo-shared/api/account.ts'
import type { Account, Accounts } from './accounts.ts'
import type { Calls } from './calls.ts'
import { filledText, listOf, oneOf, optional, text } from './fields.ts'
import { signedFaults } from './signature.ts'

const newcomerScene = oneOf('MEETING_RECORD')

export function addAccountCalls(calls: Calls, accounts: Accounts) {
  const seenScenes = new Map<Account, Set<string>>()

  calls.get(
    '/api/auth/getCurrentUser',
    null,
    ({ account }): CurrentUserReply => ({ user: account.user }),
    { open: true },
  )

  const endSession = ({ token }: { token: string }) => accounts.endSession(token, 'signed out')
  calls.post('/api/auth/logout', null, endSession)
  calls.post('/api/auth/deleteAccount', null, ({ account }) => accounts.close(account))

  calls.post<InviteCodeRequest>('/api/user/invite/bind', { inviteCode: filledText }, () => null)

  calls.post<FeedbackRequest>(
    '/api/user/feedback/submit',
    {
      contact: text,
      content: filledText,
      scene: oneOf(...Object.values(FeedbackScene)),
      bizId: optional(text),
      attachments: optional(listOf(filledText)),
      type: optional(oneOf(...Object.values(FeedbackType))),
    },
    () => null,
    {
      sign: ({ contact, content, scene }) => [contact, content, scene],
      headers: (headers, values) => [
        ...signedFaults(headers, values),
        ...(headers.has('country') ? [] : ['header "country" is missing']),
      ],
    },
  )

  calls.post<CareerRequest>(
    '/api/user/questionnaire/report',
    { careerType: oneOf(...Object.values(CareerTypeEnum)) },
    () => null,
  )

  calls.post<NewcomerCheckRequest>(
    '/api/user/newcomer/check',
    { scenes: listOf(newcomerScene) },
    ({ fields: { scenes }, account }): NewcomerCheckReply => {
      const seen = seenScenes.get(account)
      return Object.fromEntries(
        scenes.map((scene) => [scene, { complete: seen?.has(scene) ?? false }]),
      )
    },
  )

  calls.post<NewcomerCompleteRequest>(
    '/api/user/newcomer/complete',
    { scene: newcomerScene },
    ({ fields: { scene }, account }) => {
      seenScenes.set(account, new Set(seenScenes.get(account)).add(scene))
    },
  )

  calls.get(
    '/api/desktop/release/getLatestDownload',
    null,
    ({ siteOrigin }): LatestDesktopDownload => ({
      downloads: [
        { platform: 'macos', arch: 'arm64', url: `${siteOrigin}/download/Kivo-arm64.dmg` },
        { platform: 'macos', arch: 'x64', url: `${siteOrigin}/download/Kivo-x64.dmg` },
        { platform: 'windows', arch: 'x64', url: `${siteOrigin}/download/Kivo-Setup.exe` },
      ],
    }),
    { open: true },
  )
}
