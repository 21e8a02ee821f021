import type { KivoDesktop } from '../../../bridge/api.ts'
import { createDesktopBridge } from './desktop-bridge.ts'
import type { RuntimeBridge } from './runtime-bridge.ts'
import { createWebBridge } from './web-bridge.ts'

// Only this file declares `kivoDesktop`, so that all other code has to use the bridge.
const shell = window as { kivoDesktop?: KivoDesktop }
let bridge: RuntimeBridge | undefined

/** The page's bridge to its platform, made at the first call and kept. */
export function getBridge(): RuntimeBridge {
  bridge ??= shell.kivoDesktop ? createDesktopBridge(shell.kivoDesktop) : createWebBridge()
  return bridge
}

/** Whether the page runs in the shell's window rather than in an ordinary browser. */
export function isDesktopRuntime(): boolean {
  return shell.kivoDesktop != null
}
