import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import { Section } from './section.tsx'

export function Glyphs() {
  return (
    <Section title="Glyphs">
      <ul
        className="grid gap-4"
        style={{ gridTemplateColumns: 'repeat(auto-fill, minmax(128px, 1fr))' }}
      >
        {Object.entries(Iconfonts).map(([name, glyph]) => (
          <li key={name} className="flex flex-col items-center gap-2 text-center">
            <Tiq size={32}>{glyph}</Tiq>
            <span className="type-caption-12 text-ink-muted">{name}</span>
          </li>
        ))}
      </ul>
    </Section>
  )
}
