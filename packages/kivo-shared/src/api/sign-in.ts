export interface DesktopLoginSession {
  flowId: string
  loginUrl: string
  pollToken: string
  /** Milliseconds since 1970. */
  expiresAt: number
  /** Seconds between two polls. */
  pollInterval: number
}

export interface DesktopLoginStatus {
  /** "completed", "expired", "consumed"; anything else while the flow is open. */
  status: string
  code?: string
}

export interface CreateDesktopLoginRequest {
  state: string
  codeChallenge: string
  desktopLoginUrl: string
}

export interface DesktopLoginRequest {
  flowId: string
  code: string
  codeVerifier: string
}

export interface DesktopLoginReply {
  token: string
}
