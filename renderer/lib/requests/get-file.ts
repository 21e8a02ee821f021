/** The bytes behind an address of the service's storage, which needs no sign-in. */
export async function getFile(url: string, signal: AbortSignal): Promise<ArrayBuffer> {
  const response = await fetch(url, { signal })
  if (!response.ok) throw new Error(response.statusText)
  return response.arrayBuffer()
}
