import type { RequestMessages } from './en.ts'

export const zh: RequestMessages = {
  kivo_fe_repo_config_error: '请求配置错误。',
  kivo_fe_repo_network_error: '网络错误，请检查网络连接。',
  kivo_fe_repo_request_failed: '请求失败：%@',
}
