/**
 * Lets links like "#chapter-2" scroll to their place. The document's base is the site's root, so by
 * themselves they would load the home.
 */
export function followFragmentLinks(): () => void {
  function onClick(event: MouseEvent) {
    if (event.defaultPrevented || event.button !== 0) return
    const target = event.target instanceof Element ? event.target : null
    const href = target?.closest('a[href^="#"]')?.getAttribute('href')
    if (!href) return

    event.preventDefault()
    const name = decode(href.slice(1))
    const place = document.getElementById(name) ?? document.getElementsByName(name)[0]
    place?.scrollIntoView({ block: 'start' })
  }
  document.addEventListener('click', onClick)
  return () => document.removeEventListener('click', onClick)
}

function decode(fragment: string): string {
  try {
    return decodeURIComponent(fragment)
  } catch {
    return fragment
  }
}
