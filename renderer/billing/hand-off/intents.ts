import { createStorage } from 'kivo-shared/storage.ts'
import { handOffFields } from './hand-off-fields.ts'

// A purchase begun on the desktop goes on in the browser: the address brings what it is about, and
// the window keeps it while the address is cleaned.

export interface DesktopSubscribeIntent {
  /** Whose purchase it is. */
  uidHash: string | null
  source: number | null
}

export interface DesktopQuotaIntent {
  uidHash: string | null
}

export const ssDesktopSubscribeIntent = createStorage<DesktopSubscribeIntent>(
  'kivo:desktop-subscribe-intent',
  { type: 'session', json: true },
)
export const ssDesktopQuotaIntent = createStorage<DesktopQuotaIntent>('kivo:desktop-quota-intent', {
  type: 'session',
  json: true,
})

export function captureDesktopSubscribeIntentFromLocation(): void {
  const fields = takeFromAddress(Object.values(handOffFields.subscribe))
  if (!fields) return
  const [, source, uidHash = null] = fields
  const number = source ? Number(source) : NaN
  ssDesktopSubscribeIntent.set({ uidHash, source: Number.isFinite(number) ? number : null })
}

export function captureDesktopQuotaIntentFromLocation(): void {
  const fields = takeFromAddress(Object.values(handOffFields.quota))
  if (fields) ssDesktopQuotaIntent.set({ uidHash: fields[1] ?? null })
}

/** The values of the query fields, removed from the address; nothing when the first is missing. */
function takeFromAddress(names: readonly string[]): (string | null)[] | null {
  const url = new URL(window.location.href)
  const values = names.map((name) => url.searchParams.get(name))
  if (values[0] === null) return null

  for (const name of names) url.searchParams.delete(name)
  window.history.replaceState(window.history.state, '', url)
  return values
}
