/** One deployment of the service; the values stand in settings.mjs. */
interface EnvironmentConfig {
  deployEnv: string
  apiBaseUrl: string
  authApiBaseUrl: string
  streamingApiBaseUrl: string
  tutorialBaseUrl: string
  uploadEndpoint: string
  crashReportingEnabled: boolean
  crashReportingDsn: string
  gtmEnable: boolean
  gtmId: string
  gaMeasurementId: string
  metaPixelEnable: boolean
  metaPixelId: string
  openaiAdsPixelEnable: boolean
  openaiAdsPixelId: string
  /** The project under which behaviour events are collected. */
  collectionProject: string
  mainSiteOrigin: string
  desktopChannel: string
  /** Where the realtime client connects; empty means its own address. */
  realtimeEndpoint: string
  /** Where behaviour events are collected; empty means nowhere. */
  collectionUrl: string
}

/** The constants of this build, put in place from settings.mjs; only its members can be read. */
declare const KIVO_SETTINGS: {
  variant: 'release' | 'debug'
  mode: 'production' | 'development'
  localService: boolean
  buildNumber: string
  config: EnvironmentConfig
  links: Record<'mobileApps' | 'appleStore' | 'androidStore' | 'downloads', string>
  /** The same in the desktop's and the web site's build. */
  purchaseSalt: string
  fingerprint: {
    organization: string
    publicKey: string
    staticHost: string
    proxyHost: string
    integrity: string
    globals: { config: string; readyCallbacks: string; sdk: string }
  } | null
  environments: Record<'production' | 'staging' | 'mock', EnvironmentConfig> | null
  productionSiteOrigin: string
}
