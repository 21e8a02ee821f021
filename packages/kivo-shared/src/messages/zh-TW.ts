import type { RequestMessages } from './en.ts'

export const zhTW: RequestMessages = {
  kivo_fe_repo_config_error: '請求設定錯誤。',
  kivo_fe_repo_network_error: '網路錯誤，請檢查網路連線。',
  kivo_fe_repo_request_failed: '請求失敗：%@',
}
