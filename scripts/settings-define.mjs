import { buildSettings } from '../settings.mjs'

/**
 * The build's constants for the bundler. Each member stands by itself, so that a page carries only
 * those that it reads, and unused branches fall away.
 */
export function settingsDefine(settings = buildSettings(process.env)) {
  return Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [
      `KIVO_SETTINGS.${name}`,
      JSON.stringify(value),
    ]),
  )
}
