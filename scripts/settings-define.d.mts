export function settingsDefine(settings?: typeof KIVO_SETTINGS): Record<string, string>
