import type { ServerConfig, UserConfig } from 'kivo-shared/api/config.ts'
import type { Calls } from './calls.ts'
import { meetingLanguages, recordingLanguages, translationLanguages } from './sample/languages.ts'

/** The configuration list of a service at the given address. */
export function serverConfig(apiOrigin: string): ServerConfig {
  return {
    ASR_SUPPORT_LANGUAGE: JSON.stringify(recordingLanguages),
    MEETING_SUPPORT_LANGUAGE: JSON.stringify(meetingLanguages),
    TRANSLATE_SUPPORT_LANGUAGE: JSON.stringify(translationLanguages),
    STREAM_RECORDING_WEBSOCKET_URL: apiOrigin,
    ENABLE_GCS_UPLOAD: true,
  }
}

export function addConfigCalls(calls: Calls) {
  calls.get('/api/config/list', null, ({ apiOrigin }) => serverConfig(apiOrigin), { open: true })
  calls.get('/api/config/user', null, (): UserConfig => ({ SHOW_MEETING_SWITCH: true }))
}
