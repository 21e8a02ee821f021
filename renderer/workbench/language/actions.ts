import type { Locale } from 'kivo-shared/locales.ts'
import { changeLocale } from '../../lib/locale.ts'
import { useCloseGuardStore } from '../../stores/close-guard-store.ts'
import { confirmPageEnd } from '../../stores/leave-page.ts'

/** Starts the interface again in this language, unless something runs that the user wants to keep. */
export function saveLanguage(locale: Locale): void {
  if (!confirmPageEnd()) return
  // One question is enough: a browser would ask again.
  useCloseGuardStore.getState().disarm()
  changeLocale(locale)
}
