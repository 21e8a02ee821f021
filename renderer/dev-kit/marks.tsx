import { Avatar, AvatarFallback, AvatarImage } from 'kivo-components/avatar.tsx'
import {
  DividerWithLogo,
  KivoBrandApp,
  KivoBrandOG,
  KivoLogoApp,
  KivoLogoOG,
  KivoName,
} from 'kivo-components/brand.tsx'
import { DotLoading, DotLoadingWithText } from 'kivo-components/dot-loading.tsx'
import { ExceptionTips } from 'kivo-components/exception-tips.tsx'
import { Fallback } from 'kivo-components/fallback.tsx'
import { Separator } from 'kivo-components/separator.tsx'
import { Skeleton } from 'kivo-components/skeleton.tsx'
import { Loading } from 'kivo-design/loading.tsx'
import type { Samples } from './samples.ts'
import { Row, Section } from './section.tsx'

const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><path fill="#1f5bff" d="M0 0h40v40z"/></svg>',
)}`
const covers = ['empty', 'error', 'noPermission', 'other'] as const

export function Marks({ samples }: { samples: Samples }) {
  return (
    <Section title="Marks and covers">
      <Row title="Brand">
        <KivoBrandOG />
        <KivoBrandApp />
        <KivoLogoOG />
        <KivoLogoApp />
        <KivoName className="text-brand" />
        <DividerWithLogo />
      </Row>
      <Row title="Loading, DotLoading, DotLoadingWithText">
        <Loading />
        <Loading className="size-4 text-brand" />
        <DotLoading className="text-brand" />
        <DotLoadingWithText>{samples.word}</DotLoadingWithText>
      </Row>
      <Row title="Avatar: loaded, failed, without an address">
        {[picture, 'data:image/png,', undefined].map((src, index) => (
          <Avatar key={index}>
            <AvatarImage src={src} alt={samples.word} />
            <AvatarFallback>{samples.word[0]}</AvatarFallback>
          </Avatar>
        ))}
      </Row>
      <Row title="Skeleton, Separator">
        <Skeleton className="size-10 rounded-full" />
        <Separator orientation="vertical" className="h-10" />
        <Skeleton className="h-10 flex-1" />
        <Separator />
      </Row>
      <Row title="ExceptionTips">
        {covers.map((type) => (
          <ExceptionTips
            key={type}
            className="pb-6"
            type={type}
            title={samples.word}
            description={samples.description}
            buttonProps={{ children: samples.action }}
            textButtonProps={{ children: samples.cancel }}
          />
        ))}
      </Row>
      <Row title="Fallback">
        <Fallback
          quote
          cursor
          title={samples.word}
          description={samples.description}
          buttonText={samples.action}
          onClickButton={() => {}}
          onClickBack={() => {}}
        />
      </Row>
    </Section>
  )
}
