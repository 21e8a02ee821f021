import { AuthType, BalanceType, PaymentChannel } from 'kivo-shared/account-enums.ts'
import type { BalanceDetail, UserSubscribeInfo } from 'kivo-shared/api/billing.ts'
import type { Account, Team } from '../accounts.ts'
import { createLibrary } from '../library-state.ts'
import { aoisLibrary, everyState, mirasLibrary } from './libraries.ts'

const DAY_MS = 24 * 60 * 60 * 1000

/**
 * Mira owns a team, Aoi pays for herself, Jonas has no plan and used up his trial, and Priya's notes
 * show every state.
 */
export function samplePeople(now = Date.now()): Account[] {
  const { AsrDurationAsyncCredit, AsrDurationRealtimeCredit, Translation } = BalanceType
  const { DocumentExtractionTimes, OcrTimes, YouTubeTimes } = BalanceType
  const studio: Team = {
    teamId: '5107',
    teamName: 'Studio Nord',
    seatCount: 5,
    owner: 'mira@studionord.example',
    members: ['mira@studionord.example', 'priya@studionord.example', 'omar@studionord.example'],
  }

  return [
    {
      user: {
        userId: '10482716',
        name: 'Mira Lindqvist',
        email: 'mira@studionord.example',
        portrait: '',
        authType: AuthType.Email,
      },
      library: mirasLibrary('10482716'),
      team: studio,
      subscription: subscription(now, { teamSubscribe: { expireTime: now + 212 * DAY_MS } }),
      balance: balance(now, [
        [AsrDurationAsyncCredit, 318, 900],
        [AsrDurationRealtimeCredit, 74, 600],
        [DocumentExtractionTimes, 12, 200],
        [OcrTimes, 3, 100],
        [YouTubeTimes, 6, 100],
        [Translation, 48_210, 500_000],
      ]),
    },
    {
      user: {
        userId: '10517342',
        name: 'Jonas Weber',
        email: 'jonas.weber@mail.example',
        portrait: '',
        authType: AuthType.Google,
      },
      library: createLibrary(10_517_342_000),
      subscription: {
        status: false,
        goodsId: '',
        planId: '',
        activateTime: 0,
        expireTime: 0,
        cycleType: 2,
        isEverSubscribed: false,
        paymentChannel: PaymentChannel.Payment,
        cancelAt: null,
      },
      balance: balance(now, [
        [AsrDurationAsyncCredit, 30, 30],
        [AsrDurationRealtimeCredit, 10, 10],
      ]),
    },
    {
      user: {
        userId: '10533908',
        name: '田中 葵',
        email: 'aoi.tanaka@mail.example',
        portrait: '',
        authType: AuthType.Apple,
      },
      library: aoisLibrary('10533908'),
      subscription: subscription(now, {}),
      balance: balance(now, [
        [AsrDurationAsyncCredit, 1130, 1200],
        [AsrDurationRealtimeCredit, 205, 600],
        [DocumentExtractionTimes, 41, 100],
        [Translation, 96_400, 100_000],
      ]),
    },
    {
      user: {
        userId: '10549021',
        name: 'Priya Raman',
        email: 'priya@studionord.example',
        portrait: '',
        authType: AuthType.Email,
      },
      library: everyState('10549021'),
      team: studio,
      subscription: subscription(now, { teamSubscribe: { expireTime: now + 212 * DAY_MS } }),
      balance: balance(now, [[AsrDurationAsyncCredit, 900, 900]]),
    },
  ]
}

function subscription(now: number, covered: Partial<UserSubscribeInfo>): UserSubscribeInfo {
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
