/** A cookie of the page. The desktop has none: its private scheme keeps no cookies. */
export function getCookie(name: string): string | undefined {
  const start = `${name}=`
  const entry = document.cookie.split('; ').find((text) => text.startsWith(start))
  const value = entry?.slice(start.length)
  try {
    return value && decodeURIComponent(value)
  } catch {
    return value
  }
}
