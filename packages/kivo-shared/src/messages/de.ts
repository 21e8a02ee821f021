import type { RequestMessages } from './en.ts'

export const de: RequestMessages = {
  kivo_fe_repo_config_error: 'Fehlerhafte Anfragekonfiguration.',
  kivo_fe_repo_network_error: 'Netzwerkfehler, bitte Verbindung prüfen.',
  kivo_fe_repo_request_failed: 'Anfrage fehlgeschlagen: %@',
}
