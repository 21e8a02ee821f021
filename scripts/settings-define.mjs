import { buildSettings } from '../settings.mjs'

/** The build's constants for the bundler; single members too, so that unused branches fall away. */
export function settingsDefine(environment = process.env) {
  const settings = buildSettings(environment)
  return {
    KIVO_SETTINGS: JSON.stringify(settings),
    'KIVO_SETTINGS.variant': JSON.stringify(settings.variant),
    'KIVO_SETTINGS.mode': JSON.stringify(settings.mode),
  }
}
