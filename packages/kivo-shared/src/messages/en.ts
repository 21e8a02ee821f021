export const en = {
  kivo_fe_repo_config_error: 'Request configuration error.',
  kivo_fe_repo_network_error: 'Network error, please check your network.',
  kivo_fe_repo_request_failed: 'Request failed: %@',
}

export type RequestMessages = Readonly<Record<keyof typeof en, string>>
