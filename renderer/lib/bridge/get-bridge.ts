import { createDesktopBridge } from './desktop-bridge.ts'
import type { RuntimeBridge } from './runtime-bridge.ts'
import { createWebBridge } from './web-bridge.ts'

let bridge: RuntimeBridge | undefined

/** The page's bridge to its platform, made at the first call and kept. */
export function getBridge(): RuntimeBridge {
  bridge ??= window.kivoDesktop ? createDesktopBridge(window.kivoDesktop) : createWebBridge()
  return bridge
}

/** Whether the page runs in the shell's window rather than in an ordinary browser. */
export function isDesktopRuntime(): boolean {
  return window.kivoDesktop != null
}
