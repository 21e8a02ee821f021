import { html, raw } from 'hono/html'

type Markup = ReturnType<typeof html>

const mark = `<svg class="mark" xmlns="http://www.w3.org/2000/svg" viewBox="0 0 70 70" aria-hidden="true">
  <rect width="70" height="70" rx="18" fill="#1f5bff"/>
  <path d="M21 30v10M29 23v24M48 23 36 35l12 12" fill="none" stroke="#fff" stroke-width="5"
    stroke-linecap="round" stroke-linejoin="round"/>
</svg>`

const styles = raw(`
@font-face { font-family: 'Instrument Serif'; src: url(/fonts/serif.woff2); font-display: swap }
@font-face { font-family: 'Instrument Sans'; src: url(/fonts/sans.woff2); font-weight: 400 700; font-display: swap }
* { box-sizing: border-box }
body { margin: 0; min-height: 100vh; display: grid; place-items: center; padding: 24px; color: #10131a;
  background: linear-gradient(#dce8ff, #f8faff 60%) no-repeat, #f8faff;
  font: 16px/1.5 'Instrument Sans', system-ui, sans-serif }
main { width: 100%; max-width: 440px; padding: 40px 32px; border-radius: 16px; background: #fff; text-align: center;
  border: 1px solid rgb(16 19 26 / 8%); box-shadow: 0 4px 40px rgb(0 0 0 / 8%) }
.mark { width: 56px; height: 56px }
h1 { margin: 16px 0 8px; color: #0b1f5b; font: 400 36px/1.15 'Instrument Serif', Georgia, serif }
p { margin: 0 0 24px; text-wrap: balance; color: rgb(16 19 26 / 62%) }
form, nav { display: grid; gap: 12px }
button, .button { display: flex; align-items: center; justify-content: center; gap: 12px; width: 100%; min-height: 44px;
  padding: 10px 16px; border: 0; border-radius: 12px; background: #14161f; color: #fff; font: inherit; font-weight: 500;
  text-decoration: none; cursor: pointer; transition: background 150ms ease-out, border-color 150ms ease-out }
button:hover, .button:hover { background: #2a2e3d }
.quiet { background: #fff; color: #10131a; border: 1px solid rgb(16 19 26 / 8%) }
.quiet:hover { background: #f7f9fc; border-color: #1f5bff }
.person { justify-content: start; text-align: start }
.person small { display: block; color: rgb(16 19 26 / 62%); font-weight: 400 }
.initial { display: grid; place-items: center; flex: none; width: 40px; height: 40px; border-radius: 50%;
  background: rgb(31 91 255 / 10%); color: #1f5bff; font-weight: 600 }
.wide { max-width: 960px; text-align: start }
h2 { margin: 32px 0 12px; font-size: 18px }
.row { display: flex; gap: 8px; align-items: center; margin-bottom: 8px }
.row button { width: auto; min-height: 36px; padding: 4px 12px }
.name { flex: 1; min-width: 0; overflow: hidden; white-space: nowrap; text-overflow: ellipsis }
input, select { min-width: 0; min-height: 36px; padding: 4px 8px; border: 1px solid rgb(16 19 26 / 16%); border-radius: 8px;
  background: #fff; font: inherit }
.name ~ select { width: 180px }
input[list] { flex: 1 }
input[type=number] { width: 64px }
:focus-visible { outline: 2px solid #1f5bff; outline-offset: 2px }
@media (prefers-reduced-motion: reduce) { * { transition: none } }
`)

export function page(
  title: string,
  text: string,
  content: Markup | string = '',
  width: '' | 'wide' = '',
): Markup {
  return html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <title>${title} · Kivo</title>
        <link rel="icon" href="data:image/svg+xml,${encodeURIComponent(mark)}" />
        <style>
          ${styles}
        </style>
      </head>
      <body>
        <main class="${width}">
          ${raw(mark)}
          <h1>${title}</h1>
          <p>${text}</p>
          ${content}
        </main>
      </body>
    </html>`
}

export function link(address: string, label: string, quiet = false): Markup {
  return html`<a class="button ${quiet ? 'quiet' : ''}" href="${address}">${label}</a>`
}

/** A script that gets its values as data, never as code. */
export function script(code: string, values: unknown): Markup {
  const data = JSON.stringify(values).replaceAll('<', String.raw`\u003c`)
  return html`<script>
    ;((values) => {
      ${raw(code)}
    })(${raw(data)})
  </script>`
}
