import { env } from '../../lib/env.ts'

/** The web site's page with everything there is to install. */
export const WEB_DOWNLOAD_URL = `${env.mainSiteUrl}/download`

export function openWebDownload(): void {
  window.open(WEB_DOWNLOAD_URL, '_blank', 'noopener,noreferrer')
}
