import { getFile } from './requests/get-file.ts'

/** The files that are there or on their way. */
const files = new Map<string, Promise<unknown>>()

/**
 * Runs an `import()` once the code that it needs has been fetched; the build names the files. Without
 * network, the import isn't even tried: Firefox never asks again for code that it couldn't import, and
 * Safari never for code that it couldn't preload, so it would be missing until the page is reloaded.
 */
export async function loadCode<Code>(
  load: () => Promise<Code>,
  needed: string[] = [],
): Promise<Code> {
  const styles = needed.filter((file) => file.endsWith('.css'))
  const scripts = needed.filter((file) => !styles.includes(file))
  const [code] = await Promise.all([
    // The import then finds the files in the browser's cache.
    Promise.all(scripts.map((file) => once(file, getFile))).then(load),
    ...styles.map((file) => once(file, addStyles)),
  ])
  return code
}

function once(file: string, get: (address: string) => Promise<unknown>): Promise<unknown> {
  const known = files.get(file)
  if (known) return known
  const started = get(import.meta.env.BASE_URL + file)
  files.set(file, started)
  // After a failure, the next try asks for the file again.
  started.catch(() => files.delete(file))
  return started
}

async function addStyles(href: string): Promise<void> {
  // The start page has some already.
  if (document.querySelector(`link[href="${href}"]`)) return
  const link = document.createElement('link')
  Object.assign(link, { rel: 'stylesheet', crossOrigin: '', href })
  await new Promise((resolve, reject) => {
    link.onload = resolve
    link.onerror = () => {
      link.remove()
      reject(new Error(`${href} could not be loaded`))
    }
    document.head.append(link)
  })
}
