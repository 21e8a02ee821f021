import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'

/** Marks what opens a list, and turns while it is open; stands in an element of `group/trigger`. */
export function Chevron() {
  return (
    <Tiq
      size={16}
      className="pointer-events-none shrink-0 text-ink-faint transition-transform group-aria-expanded/trigger:rotate-180"
    >
      {Iconfonts.Import}
    </Tiq>
  )
}
