import { createHash } from 'node:crypto'

/**
 * Gives the start page its content security policy. Scripts are narrow: the page's own files, its
 * inline scripts by their digest, and the hosts named. Connections are wide, since the addresses
 * for uploads and live audio arrive at run time.
 */
export function startPagePolicy(
  { localService }: Pick<typeof KIVO_SETTINGS, 'localService'>,
  scriptHosts: readonly string[],
) {
  const loopback = localService ? ' http://127.0.0.1:* ws://127.0.0.1:*' : ''
  return {
    name: 'kivo:start-page-policy',
    apply: 'build' as const,
    transformIndexHtml: {
      order: 'post' as const,
      handler(html: string) {
        const scripts = ["'self'", ...inlineDigests(html), ...scriptHosts]
        const content = [
          `default-src 'self'`,
          `script-src ${scripts.join(' ')}`,
          // Some components of `radix-ui` add a style element of their own.
          `style-src 'self' 'unsafe-inline'`,
          `img-src 'self' data: blob: https:${loopback}`,
          `media-src 'self' data: blob: https:${loopback}`,
          `font-src 'self' data:`,
          `connect-src 'self' blob: data: https: wss:${loopback}`,
          `frame-src https:${loopback}`,
          `worker-src 'self' blob:`,
          `object-src 'none'`,
          `base-uri 'self'`,
          `form-action 'self'`,
        ].join('; ')
        const charset = '<meta charset="utf-8" />'
        if (!html.includes(charset)) throw new Error(`The start page needs ${charset}`)
        // Browsers look for the character set in the first 1024 bytes only, so it stays first.
        const policy = `<script>(${String(setPolicy)})(${JSON.stringify(content)})</script>`
        return html.replace(charset, () => `${charset}\n    ${policy}`)
      },
    },
  }
}

/**
 * Runs in the start page before all else, by its text alone. Where the policy stands in the page as a
 * tag, browsers fetch none of the page's files until they have read that far.
 */
function setPolicy(content: string) {
  const policy = document.createElement('meta')
  document.head.append(Object.assign(policy, { httpEquiv: 'Content-Security-Policy', content }))
}

function inlineDigests(html: string): string[] {
  const inline = [...html.matchAll(/<script(?![^>]*\ssrc=)[^>]*>([\s\S]*?)<\/script>/g)]
  return inline.map(([, code = '']) => {
    const digest = createHash('sha256').update(code).digest('base64')
    return `'sha256-${digest}'`
  })
}
