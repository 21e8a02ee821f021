import { app } from './app.ts'
import { type Browser, launch, profileFolder } from './browser.ts'

// A second Chromium, with a profile of its own, plays the system's browser. A link of the
// application's own scheme leads from there back to the application.

const BINDING = 'openApplication'

let browser: Browser | undefined

export async function openOutside(url: string) {
  browser ??= start()
  await browser.devtools.send('Target.createTarget', { url })
}

function start() {
  const profile = profileFolder(`${app.getPath('userData')}/outside`)
  const started = launch(profile, ['--no-startup-window'])
  const { devtools } = started
  devtools.on('Target.attachedToTarget', ({ sessionId }) => {
    devtools.tell('Runtime.enable', {}, sessionId)
    devtools.tell('Runtime.addBinding', { name: BINDING }, sessionId)
    const source = `(${String(catchLinks)})(${JSON.stringify(app.linkScheme)}, ${BINDING})`
    devtools.tell('Page.enable', {}, sessionId)
    devtools.tell('Page.addScriptToEvaluateOnNewDocument', { source }, sessionId)
    devtools.tell('Runtime.runIfWaitingForDebugger', {}, sessionId)
  })
  devtools.on('Runtime.bindingCalled', ({ payload }) => app.openLink(payload))
  devtools.tell('Target.setAutoAttach', {
    autoAttach: true,
    waitForDebuggerOnStart: true,
    flatten: true,
  })
  void started.ended.then(() => (browser = undefined))
  return started
}

declare const window: EventTarget

/** Runs in each page of the second Chromium, so it may use nothing but its arguments. */
function catchLinks(scheme: string, open: (url: string) => void) {
  window.addEventListener('click', (event) => {
    const path = event.composedPath() as unknown as { href?: string }[]
    const url = path.find((node) => node.href)?.href
    if (!url?.startsWith(`${scheme}:`)) return
    event.preventDefault()
    open(url)
  })
}
