import type { RequestMessages } from './en.ts'

export const fr: RequestMessages = {
  kivo_fe_repo_config_error: 'Erreur de configuration de la requête.',
  kivo_fe_repo_network_error: 'Erreur réseau, vérifiez votre connexion.',
  kivo_fe_repo_request_failed: 'Échec de la requête\u00a0: %@',
}
