import type { RequestMessages } from './en.ts'

export const fil: RequestMessages = {
  kivo_fe_repo_config_error: 'Error sa configuration ng request.',
  kivo_fe_repo_network_error: 'Error sa network, pakisuri ang koneksyon.',
  kivo_fe_repo_request_failed: 'Hindi natuloy ang request: %@',
}
