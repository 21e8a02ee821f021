import { parseArgs } from 'node:util'
import { DEFAULT_API_PORT, DEFAULT_SITE_PORT, startService } from './service.ts'

const { values } = parseArgs({
  options: {
    'api-port': { type: 'string', default: String(DEFAULT_API_PORT) },
    'site-port': { type: 'string', default: String(DEFAULT_SITE_PORT) },
  },
})

try {
  const service = await startService({
    apiPort: Number(values['api-port']),
    sitePort: Number(values['site-port']),
    log: say,
  })
  say(`API on ${service.apiUrl}, web site on ${service.siteUrl}`)
  say(`${service.siteUrl}/desk lets calls fail, notes become ready, updates appear`)
} catch (error) {
  if (!(error instanceof Error && 'code' in error && error.code === 'EADDRINUSE')) throw error
  say(
    `${error.message}. Is the local service running already? Other ports: --api-port, --site-port`,
  )
  process.exitCode = 1
}

function say(line: string) {
  console.log(`[service] ${line}`)
}
