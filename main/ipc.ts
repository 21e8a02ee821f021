import { type BrowserWindow, ipcMain, type IpcMainInvokeEvent } from 'electron'
import { IPC_CHANNELS, type IpcCalls, type IpcEvents } from '../bridge/channels.ts'
import { isTrustedOrigin } from './app-scheme/trusted-origin.ts'

let mainWindow: BrowserWindow | null = null

export function setMainWindow(window: BrowserWindow) {
  mainWindow = window
}

export function getMainWindow(): BrowserWindow | null {
  return mainWindow?.isDestroyed() ? null : mainWindow
}

// What a page sends is unknown, whatever its types say.
type Unchecked<Args extends unknown[]> = { [Index in keyof Args]: unknown }

/** Answers one of the page's calls; nobody but the interface in the main window may make it. */
export function handleCall<Key extends keyof IpcCalls>(
  key: Key,
  answer: (
    ...args: Unchecked<Parameters<IpcCalls[Key]>>
  ) => ReturnType<IpcCalls[Key]> | Promise<ReturnType<IpcCalls[Key]>>,
) {
  ipcMain.handle(IPC_CHANNELS[key], (event, ...args) => {
    if (!isInterface(event)) throw new Error(`${IPC_CHANNELS[key]}: the caller isn't trusted`)
    return answer(...(args as Unchecked<Parameters<IpcCalls[Key]>>))
  })
}

function isInterface({ sender, senderFrame }: IpcMainInvokeEvent): boolean {
  if (!senderFrame || sender !== getMainWindow()?.webContents) return false
  return senderFrame.parent === null && isTrustedOrigin(senderFrame.url)
}

/** Tells the main window's page; without a window there is nobody to tell. */
export function sendEvent<Key extends keyof IpcEvents>(key: Key, ...payload: IpcEvents[Key]) {
  getMainWindow()?.webContents.send(IPC_CHANNELS[key], ...payload)
}
