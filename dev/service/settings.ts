/** How the service behaves unless it is told otherwise. Each may be changed at any time. */
export interface Settings {
  /** How long each step takes in which a note is made or a meeting recorded; `Infinity`: until commanded. */
  stepMs: number
  /** Devices hear at once of what has changed. */
  notices: boolean
  /** So many times an exported file is still being written when the client asks for it. */
  exportWaits: number
  /** So many e-mails a user may send in a day. */
  emailsADay: number
  /** How long a payment takes that is to be confirmed late; `Infinity`: until commanded. */
  confirmationMs: number
}

export const defaultSettings: Settings = {
  stepMs: 5000,
  notices: true,
  exportWaits: 1,
  emailsADay: 100,
  confirmationMs: 20_000,
}
