import { ssQuotaInfo } from 'kivo-shared/storage.ts'

/** Whether the page was reached on the way back from buying credits for this note. Asked once only. */
export function detectPurchaseFromThisNote(noteId: string): boolean {
  const bought = ssQuotaInfo.get()
  ssQuotaInfo.remove()
  const hasSucceeded = new URLSearchParams(location.search).get('success') === 'true'
  return hasSucceeded && bought?.noteId === noteId
}
