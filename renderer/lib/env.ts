import { getBridge } from './bridge/get-bridge.ts'

const settings = KIVO_SETTINGS
const config = resolveEnvConfig()
const mainSiteUrl = config.mainSiteOrigin || settings.productionSiteOrigin

/** The service's addresses, the switches and the ids of this page. */
export const env = {
  ...config,
  buildVersion: settings.buildNumber,
  mainSiteUrl,
  loginPageUrl: `${mainSiteUrl}/login`,
  webWorkbenchUrl: `${mainSiteUrl}/dashboard`,
  /** "./" on the desktop, "/dashboard/" on the web. */
  baseUrl: import.meta.env.BASE_URL,
  mode: settings.mode,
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
  const other = chosen && settings.environments?.[chosen]
  return other ? { ...other, desktopChannel: 'debug' } : settings.config
}
