import { IconButton } from 'kivo-components/icon-button.tsx'
import { TextAnchor } from 'kivo-components/text-anchor.tsx'
import { TextButton } from 'kivo-components/text-button.tsx'
import { Button } from 'kivo-design/button.tsx'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import { useState } from 'react'
import type { Samples } from './samples.ts'
import { Row, Section } from './section.tsx'

const variants = [
  'brand',
  'primary',
  'dangerous',
  'destructive',
  'unlimited',
  'secondary',
  'main',
  'icon',
  'custom',
] as const
const sizes = ['sm', 'md', 'lg', 'dialog'] as const

export function Buttons({ samples }: { samples: Samples }) {
  const [loading, setLoading] = useState(false)
  const plus = <Tiq>{Iconfonts.PlusLine}</Tiq>
  return (
    <Section title="Buttons">
      <Row title="variant">
        {variants.map((variant) => (
          <Button key={variant} variant={variant}>
            {variant}
          </Button>
        ))}
      </Row>
      <Row title="disabled">
        {variants.map((variant) => (
          <Button key={variant} variant={variant} disabled>
            {variant}
          </Button>
        ))}
      </Row>
      <Row title="size, icon">
        {sizes.map((size) => (
          <Button key={size} size={size} icon={plus}>
            {size}
          </Button>
        ))}
        <Button size="icon-md" variant="icon" status="icon" aria-label="icon-md">
          {plus}
        </Button>
      </Row>
      <Row title="loading">
        <Button loading={loading} onClick={() => setLoading(!loading)}>
          {samples.action}
        </Button>
        <Button icon={plus} loading={loading} size="sm" variant="main">
          {samples.word}
        </Button>
        <Button loading variant="secondary" size="lg">
          {samples.word}
        </Button>
      </Row>
      <Row title="IconButton">
        <IconButton glyph={Iconfonts.Copy} aria-label="Copy" />
        <IconButton glyph={Iconfonts.Edit} aria-label="Edit" disabled />
      </Row>
      <Row title="TextButton, TextAnchor, asChild">
        <TextButton>{samples.action}</TextButton>
        <TextAnchor href="#fields">{samples.cancel}</TextAnchor>
        <Button asChild variant="secondary">
          <a href="#fields">{samples.word}</a>
        </Button>
      </Row>
    </Section>
  )
}
