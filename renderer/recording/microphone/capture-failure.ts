import { translate } from '../../i18n/translate.ts'
import { MicrophoneCaptureError } from '../../lib/microphone-error.ts'

const messages = {
  'no-device': 'kivo_dashboard_0_1_0_microphone_no',
  denied: 'kivo_dashboard_0_1_0_microphone_denied',
  'in-use': 'kivo_dashboard_0_1_0_microphone_used',
  insecure: 'kivo_dashboard_0_1_0_microphone_error',
  unknown: 'kivo_dashboard_0_1_0_microphone_error',
} as const

export function captureFailureReason(error: unknown) {
  return error instanceof MicrophoneCaptureError ? error.reason : 'unknown'
}

/** Why there is no microphone, in the user's words. */
export function captureFailureText(error: unknown): string {
  return translate(messages[captureFailureReason(error)])
}
