import { lsShownOnceFlags } from './storage.ts'

/** Hints and questions that the user has seen and that do not come back. */
export type ShownOnceFlag =
  | 'disable_upload_confirm'
  | 'mcp_guide'
  | 'service_upgrade_notice_2_46_11'
  | 'meeting_stop_record_confirm'
  | 'speaker_edit_guide'

const flags = () => lsShownOnceFlags.get() ?? []

export function hasShownOnce(flag: ShownOnceFlag): boolean {
  return flags().includes(flag)
}

export function markShownOnce(flag: ShownOnceFlag) {
  if (!hasShownOnce(flag)) lsShownOnceFlags.set([...flags(), flag])
}

export function unmarkShownOnce(flag: ShownOnceFlag) {
  if (hasShownOnce(flag)) lsShownOnceFlags.set(flags().filter((held) => held !== flag))
}
