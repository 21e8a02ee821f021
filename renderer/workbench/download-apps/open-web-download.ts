import { env } from '../../lib/env.ts'

/** Opens the web site's page with everything there is to install. */
export function openWebDownload(): void {
  window.open(`${env.mainSiteUrl}/download`, '_blank', 'noopener,noreferrer')
}
