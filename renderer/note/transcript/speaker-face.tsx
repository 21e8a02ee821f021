import { getInitialUsername } from '../../lib/initial-username.ts'
import { getSpeakerColor } from './speaker-colors.ts'

interface SpeakerFaceProps {
  name: string
  portrait?: string
  colorIndex?: number
}

/** A speaker's picture over the letter that stands there without one. */
export function SpeakerFace({ name, portrait, colorIndex }: SpeakerFaceProps) {
  const { bgColor, textColor } = getSpeakerColor(name, colorIndex)
  return (
    // Thousands of these stand in a long transcript: nothing that keeps a state.
    <span
      aria-hidden
      dir="auto"
      className="relative flex size-5 shrink-0 items-center justify-center overflow-hidden rounded-full text-[11px] font-bold"
      style={{ backgroundColor: bgColor, color: textColor }}
    >
      {getInitialUsername(name)}
      {portrait && (
        <img
          key={portrait}
          src={portrait}
          alt=""
          className="absolute inset-0 size-full object-cover"
          onError={({ currentTarget }) => {
            currentTarget.hidden = true
          }}
        />
      )}
    </span>
  )
}
