/** The service's configuration list. The language lists are JSON texts of `LanguageOption`s. */
export interface ServerConfig {
  ASR_SUPPORT_LANGUAGE?: string
  MEETING_SUPPORT_LANGUAGE?: string
  TRANSLATE_SUPPORT_LANGUAGE?: string
  STREAM_RECORDING_WEBSOCKET_URL?: string
  ENABLE_GCS_UPLOAD?: boolean
}

export interface LanguageOption {
  /** The language's code, sent back to the service. */
  lc: string
  /** The label shown. */
  l: string
  native?: string
  /** Offered for live transcription. */
  stream?: boolean
}

export interface UserConfig {
  SHOW_MEETING_SWITCH: boolean
}
