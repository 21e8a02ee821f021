/**
 * Names a user to the other half of a purchase, which begins on the desktop and ends in the browser,
 * without telling who it is. Both builds hold the same salt.
 */
export async function hashUidForDesktopSubscribe(uid: string): Promise<string> {
  const bytes = new TextEncoder().encode(`${KIVO_SETTINGS.purchaseSalt}:${uid}`)
  const digest = await crypto.subtle.digest('SHA-256', bytes)
  return [...new Uint8Array(digest)].map((byte) => byte.toString(16).padStart(2, '0')).join('')
}

export type AccountCheck = 'match' | 'mismatch' | 'unknown'

/** Whether a hand-off is about whoever is signed in here. */
export async function checkDesktopSubscribeAccount(
  uidHash: string | null | undefined,
  currentUid: string,
): Promise<AccountCheck> {
  if (!uidHash || !currentUid) return 'unknown'
  return (await hashUidForDesktopSubscribe(currentUid)) === uidHash ? 'match' : 'mismatch'
}
