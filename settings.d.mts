export const outsideScripts: Record<'gtm' | 'metaPixel' | 'openaiAdsPixel', string>
export function buildSettings(
  environment?: Record<string, string | undefined>,
  target?: 'desktop' | 'web',
): typeof KIVO_SETTINGS
