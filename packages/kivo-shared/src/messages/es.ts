import type { RequestMessages } from './en.ts'

export const es: RequestMessages = {
  kivo_fe_repo_config_error: 'Error de configuración de la solicitud.',
  kivo_fe_repo_network_error: 'Error de red, verifica tu conexión.',
  kivo_fe_repo_request_failed: 'Solicitud fallida: %@',
}
