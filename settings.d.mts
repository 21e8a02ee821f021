export const buildNumber: string
export const environments: Record<'production' | 'staging' | 'mock', EnvironmentConfig>
export const outsideScripts: Record<'gtm' | 'metaPixel' | 'openaiAdsPixel', string>
export function buildSettings(
  environment?: Record<string, string | undefined>,
  target?: 'desktop' | 'web',
): typeof KIVO_SETTINGS
