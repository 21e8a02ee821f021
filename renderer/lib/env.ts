import { getBridge } from './bridge/get-bridge.ts'

const config = resolveEnvConfig()
const mainSiteUrl = config.mainSiteOrigin || KIVO_SETTINGS.productionSiteOrigin

/** The service's addresses, the switches and the ids of this page. */
export const env = {
  ...config,
  buildVersion: KIVO_SETTINGS.buildNumber,
  mainSiteUrl,
  loginPageUrl: `${mainSiteUrl}/login`,
  webWorkbenchUrl: `${mainSiteUrl}/dashboard`,
  /** "./" on the desktop, "/dashboard/" on the web. */
  baseUrl: import.meta.env.BASE_URL,
  mode: KIVO_SETTINGS.mode,
} as const

/** The path under which the routes lie: "/" on the desktop, "/dashboard" on the web. */
export const routeBasename = env.baseUrl.replace(/^\./, '').replace(/\/$/, '') || '/'

/** The address of a file that is delivered with the interface. */
export function assetUrl(path: string): string {
  return env.baseUrl + path.replace(/^\/+/, '')
}

/** The deployment that this build was made for; a debug build on the desktop can choose another. */
function resolveEnvConfig(): EnvironmentConfig {
  const chosen = getBridge().environment?.current
  const other = chosen && KIVO_SETTINGS.environments?.[chosen]
  return other ? { ...other, desktopChannel: 'debug' } : KIVO_SETTINGS.config
}
