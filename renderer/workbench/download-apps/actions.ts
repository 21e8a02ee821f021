import { getLatestDesktopDownload } from '../../lib/calls/account.ts'
import { outsideAddress } from '../../lib/navigation/outside-address.ts'

/** The address of the newest installer for today's Macs; null when there is none to trust. */
export async function findMacInstaller(): Promise<string | null> {
  try {
    const { downloads } = await getLatestDesktopDownload()
    const url = downloads.find(
      ({ platform, arch }) => platform === 'macos' && arch === 'arm64',
    )?.url
    return url ? outsideAddress(url) : null
  } catch {
    // Show no message: the user hasn't asked for the installer yet. Without an address, `MacCard` does nothing.
    return null
  }
}
