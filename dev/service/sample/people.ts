import { AuthType, BalanceType, PaymentChannel } from 'kivo-shared/account-enums.ts'
import type { BalanceDetail, UserSubscribeInfo } from 'kivo-shared/api/billing.ts'
import type { Account, Team } from '../accounts.ts'
import type { Library } from '../library-state.ts'
import { archive } from './archive.ts'
import { everyState } from './every-state.ts'
import { aoisLibrary, jonasLibrary, mirasLibrary } from './libraries.ts'
import { libraryOf } from './sample-notes.ts'

const DAY_MS = 24 * 60 * 60 * 1000

type Person = Omit<Account, 'user' | 'library'> & { makeLibrary: (userId: string) => Library }

/** People who had an account once; a team may still hold a seat for them. */
export const closedAccounts = ['ida@fjordradio.example']

/** Everyone who has an account with the local service. */
export function samplePeople(now = Date.now()): Account[] {
  const { AsrDurationAsyncCredit, AsrDurationRealtimeCredit, Translation } = BalanceType
  const { DocumentExtractionTimes, OcrTimes, YouTubeTimes } = BalanceType
  const inTeam = { teamSubscribe: { expireTime: now + 212 * DAY_MS } }
  const studio: Team = {
    teamId: '5107',
    teamName: 'Studio Nord',
    seatCount: 5,
    owner: 'mira@studionord.example',
    members: ['mira@studionord.example', 'priya@studionord.example', 'omar@studionord.example'],
  }

  const aoi = person(['10533908', '田中 葵', 'aoi.tanaka@mail.example', AuthType.Apple], {
    about: 'A plan of her own',
    makeLibrary: aoisLibrary,
    subscription: subscribed(now),
    balance: balance(now, [
      [AsrDurationAsyncCredit, 1130, 1200],
      [AsrDurationRealtimeCredit, 205, 600],
      [DocumentExtractionTimes, 41, 100],
      [Translation, 96_400, 100_000],
    ]),
  })

  return [
    person(['10482716', 'Mira Lindqvist', 'mira@studionord.example', AuthType.Email], {
      about: 'Owns a team',
      makeLibrary: (userId) => mirasLibrary(userId, aoi.library),
      team: studio,
      subscription: subscribed(now, inTeam),
      balance: balance(now, [
        [AsrDurationAsyncCredit, 318, 900],
        [AsrDurationRealtimeCredit, 74, 600],
        [DocumentExtractionTimes, 12, 200],
        [OcrTimes, 3, 100],
        [YouTubeTimes, 6, 100],
        [Translation, 48_210, 500_000],
      ]),
    }),
    person(['10549021', 'Priya Raman', 'priya@studionord.example', AuthType.Email], {
      about: 'Notes of every kind, in every state and script',
      makeLibrary: everyState,
      team: studio,
      subscription: subscribed(now, inTeam),
      balance: balance(now, [[AsrDurationAsyncCredit, 900, 900]]),
    }),
    aoi,
    person(['10517342', 'Jonas Weber', 'jonas.weber@mail.example', AuthType.Google], {
      about: 'No plan, trial used up',
      makeLibrary: jonasLibrary,
      subscription: notSubscribed(),
      balance: balance(now, [
        [AsrDurationAsyncCredit, 30, 30],
        [AsrDurationRealtimeCredit, 10, 10],
      ]),
    }),
    person(['10561377', 'Noor Haddad', 'noor@mail.example', AuthType.Email], {
      about: 'New here, no notes yet',
      isNew: true,
      makeLibrary: libraryOf,
      subscription: notSubscribed(),
      balance: balance(now, [
        [AsrDurationAsyncCredit, 0, 30],
        [AsrDurationRealtimeCredit, 0, 10],
      ]),
    }),
    person(['10577264', 'Hanna Sørensen', 'hanna@fjordradio.example', AuthType.Email], {
      about: '120 notes, a full trash, a full team',
      makeLibrary: (userId) => archive(userId, { notes: 120, inTrash: 120, folders: 6 }),
      team: {
        teamId: '5221',
        teamName: 'Fjord Radio',
        seatCount: 4,
        owner: 'hanna@fjordradio.example',
        members: ['hanna', 'lars', 'ida', 'emil'].map((name) => `${name}@fjordradio.example`),
      },
      subscription: subscribed(now, inTeam),
      balance: balance(now, [[AsrDurationAsyncCredit, 2400, 3600]]),
    }),
    person(['10590815', 'Victor Okafor', 'victor@okafor.example', AuthType.Google], {
      about: '1,000 notes, and his team’s plan has expired',
      makeLibrary: (userId) => archive(userId, { notes: 1000, inTrash: 12, folders: 24 }),
      team: {
        teamId: '5346',
        teamName: 'Okafor & Daughters',
        seatCount: 3,
        owner: 'victor@okafor.example',
        members: ['victor@okafor.example', 'ada@okafor.example'],
      },
      subscription: { ...notSubscribed(), isEverSubscribed: true, expireTime: now - 9 * DAY_MS },
      balance: balance(now, [[AsrDurationAsyncCredit, 30, 30]]),
    }),
    person(['10604452', 'Clara Fontaine', 'clara@fontaine.example', AuthType.Apple], {
      about: '10,000 notes, 1,000 in the trash',
      makeLibrary: (userId) => archive(userId, { notes: 10_000, inTrash: 1000, folders: 40 }),
      subscription: subscribed(now, { kivoSubscribe: { expireTime: now + 400 * DAY_MS } }),
      balance: balance(now, [[AsrDurationAsyncCredit, 0, 0]]),
    }),
  ]
}

type User = [userId: string, name: string, email: string, authType: AuthType]

function person([userId, name, email, authType]: User, { makeLibrary, ...more }: Person): Account {
  let library: Library | undefined
  return {
    user: { userId, name, email, portrait: '', authType },
    ...more,
    get library() {
      library ??= makeLibrary(userId)
      return library
    },
  }
}

const notSubscribed = (): UserSubscribeInfo => ({
  status: false,
  goodsId: '',
  planId: '',
  activateTime: 0,
  expireTime: 0,
  cycleType: 2,
  isEverSubscribed: false,
  paymentChannel: PaymentChannel.Payment,
  cancelAt: null,
})

function subscribed(now: number, covered: Partial<UserSubscribeInfo> = {}): UserSubscribeInfo {
  return {
    status: true,
    goodsId: 'yearly-pro',
    planId: 'pro-2026',
    activateTime: now - 153 * DAY_MS,
    expireTime: now + 212 * DAY_MS,
    cycleType: 2,
    isEverSubscribed: true,
    paymentChannel: PaymentChannel.Stripe,
    cancelAt: null,
    ...covered,
  }
}

function balance(
  now: number,
  lines: readonly [balanceType: BalanceType, used: number, initBalance: number][],
): BalanceDetail {
  return {
    baseUserAccountBalanceInfo: {
      userAccountBalances: lines.map(([balanceType, used, initBalance]) => ({
        balanceType,
        used,
        balance: initBalance - used,
        initBalance,
      })),
      nextPeriodStartTime: now + 17 * DAY_MS,
    },
    rechargeUserAccountBalanceInfo: null,
  }
}
