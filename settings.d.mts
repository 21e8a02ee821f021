export const buildNumber: string
export const environments: Record<'production' | 'staging' | 'mock', EnvironmentConfig>
export function buildSettings(
  environment?: Record<string, string | undefined>,
): typeof KIVO_SETTINGS
