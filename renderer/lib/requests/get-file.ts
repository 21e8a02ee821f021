/** The bytes behind an address of the service's storage, which needs no sign-in. */
export async function getFile(url: string, signal: AbortSignal): Promise<ArrayBuffer> {
  const response = await fetch(url, { signal })
  if (!response.ok) throw new Error(response.statusText)
  return response.arrayBuffer()
}

/** Whether such an address leads to a file; the file itself isn't loaded. */
export async function hasFile(url: string): Promise<boolean> {
  const request = new AbortController()
  try {
    return (await fetch(url, { signal: request.signal })).ok
  } catch {
    return false
  } finally {
    request.abort()
  }
}

/** What such an address leads to, without the signature that lets it be read for a while. */
export const fileOf = (address: string) => address.replace(/[?#].*/s, '')
