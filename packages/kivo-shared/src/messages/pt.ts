import type { RequestMessages } from './en.ts'

export const pt: RequestMessages = {
  kivo_fe_repo_config_error: 'Erro na configuração da solicitação.',
  kivo_fe_repo_network_error: 'Erro de rede, verifique sua conexão.',
  kivo_fe_repo_request_failed: 'Falha na solicitação: %@',
}
