import type { RequestMessages } from './en.ts'

export const it: RequestMessages = {
  kivo_fe_repo_config_error: 'Errore di configurazione della richiesta.',
  kivo_fe_repo_network_error: 'Errore di rete, controlla la connessione.',
  kivo_fe_repo_request_failed: 'Richiesta non riuscita: %@',
}
