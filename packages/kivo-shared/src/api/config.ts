import type { BalanceType, PaymentChannel } from '../account-enums.ts'

/** The service's configuration list. The language lists are JSON texts of `LanguageOption`s. */
export interface ServerConfig {
  ASR_SUPPORT_LANGUAGE?: string
  MEETING_SUPPORT_LANGUAGE?: string
  TRANSLATE_SUPPORT_LANGUAGE?: string
  STREAM_RECORDING_WEBSOCKET_URL?: string
  ENABLE_GCS_UPLOAD?: boolean
}

export interface LanguageOption {
  /** The language's code, sent back to the service. */
  lc: string
  /** The label shown. */
  l: string
  native?: string
  /** Offered for live transcription. */
  stream?: boolean
}

export interface UserConfig {
  SHOW_MEETING_SWITCH: boolean
}

export interface UserAccountBalance {
  balanceType: BalanceType
  used: number
  balance: number
  /** The allowance; 0 means unlimited. */
  initBalance: number
}

export interface AccountBalanceInfo {
  userAccountBalances: readonly UserAccountBalance[]
  nextPeriodStartTime?: number
}

export interface BalanceDetail {
  baseUserAccountBalanceInfo?: AccountBalanceInfo | null
  rechargeUserAccountBalanceInfo?: AccountBalanceInfo | null
}

export interface UserSubscribeInfo {
  status: boolean
  goodsId: string
  planId: string
  activateTime: number
  expireTime: number
  cycleType: number
  isEverSubscribed: boolean
  paymentChannel: PaymentChannel
  cancelAt: number | null
  teamSubscribe?: { expireTime: number }
  kivoSubscribe?: { expireTime: number }
}
