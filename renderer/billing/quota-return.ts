import { describeError } from 'kivo-shared/describe-error.ts'

const QUOTA_INFO = 'quota_info'

/** Whether the page was reached on the way back from buying credits for this note. Asked once only. */
export function detectPurchaseFromThisNote(noteId: string): boolean {
  const stored = sessionStorage.getItem(QUOTA_INFO)
  sessionStorage.removeItem(QUOTA_INFO)
  if (!stored || new URLSearchParams(location.search).get('success') !== 'true') return false
  try {
    return (JSON.parse(stored) as { noteId?: string }).noteId === noteId
  } catch (error) {
    console.error('[billing] A purchase could not be read:', describeError(error))
    return false
  }
}
