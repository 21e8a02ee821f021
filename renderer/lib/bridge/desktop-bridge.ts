import type { KivoDesktop } from '../../../bridge/api.ts'
import { isLocale } from 'kivo-shared/locales.ts'
import { createStorage } from 'kivo-shared/storage.ts'
import type { LocalePreference, RuntimeBridge } from './runtime-bridge.ts'

const storedLocale = createStorage('app_locale')

const desktopLocalePreference: LocalePreference = {
  get() {
    const locale = storedLocale.get()
    return isLocale(locale) ? locale : null
  },
  set: storedLocale.set,
}

export function createDesktopBridge(api: KivoDesktop): RuntimeBridge {
  return { ...api, runtime: 'desktop', localePreference: desktopLocalePreference }
}
