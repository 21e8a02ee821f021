// Chromium can't serve a scheme of our own, so the application's pages live at an address that no
// network knows. Each address is translated where it crosses between the browser and the shell.

export const BROWSER_ORIGIN = 'https://kivo.invalid'
const APP_ORIGIN = 'app://kivo'

export const toBrowser = (url: string) => swap(url, APP_ORIGIN, BROWSER_ORIGIN)
export const toApp = (url: string) => swap(url, BROWSER_ORIGIN, APP_ORIGIN)

function swap(url: string, from: string, to: string) {
  return url === from || url.startsWith(`${from}/`) ? to + url.slice(from.length) : url
}
