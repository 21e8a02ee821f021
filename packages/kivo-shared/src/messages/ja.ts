import type { RequestMessages } from './en.ts'

export const ja: RequestMessages = {
  kivo_fe_repo_config_error: 'リクエストの設定エラーです。',
  kivo_fe_repo_network_error: 'ネットワークエラーです。接続をご確認ください。',
  kivo_fe_repo_request_failed: 'リクエスト失敗: %@',
}
