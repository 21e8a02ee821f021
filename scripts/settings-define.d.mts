export function settingsDefine(
  environment?: Record<string, string | undefined>,
): Record<string, string>
