import { Avatar, AvatarFallback, AvatarImage } from 'kivo-components/avatar.tsx'
import { cn } from 'kivo-design/cn.ts'
import { getInitialUsername } from '../../lib/initial-username.ts'
import { getSpeakerColor } from '../../note/transcript/speaker-colors.ts'

interface SpeakerAvatarProps {
  name: string
  portrait?: string
  large?: boolean
  colorIndex?: number
}

export function SpeakerAvatar({ name, portrait, large, colorIndex }: SpeakerAvatarProps) {
  const { bgColor, textColor } = getSpeakerColor(name, colorIndex)
  return (
    <Avatar className={large ? 'size-12' : 'size-8'}>
      {portrait && <AvatarImage src={portrait} alt="" />}
      <AvatarFallback
        aria-hidden
        className={cn('font-bold', large && 'text-[18px]')}
        style={{ backgroundColor: bgColor, color: textColor }}
      >
        {getInitialUsername(name)}
      </AvatarFallback>
    </Avatar>
  )
}
