import { DocumentLoading } from 'kivo-components/document-loading.tsx'
import { ExceptionTips } from 'kivo-components/exception-tips.tsx'
import { useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { DocumentArea } from './document-area.tsx'
import type { ViewerProps } from './viewer-props.ts'
import { ViewerToolbar } from './viewer-toolbar.tsx'
import { useZoom } from './zoom.ts'

interface ScaledPageProps extends Pick<ViewerProps, 'open' | 'onClose'> {
  state: 'loading' | 'shown' | 'failed'
  /** Laid out once; the zoom only draws it larger or smaller. */
  children: ReactNode
}

/** A document that is one long page, under the toolbar. */
export function ScaledPage({ state, open, onClose, children }: ScaledPageProps) {
  const { t } = useIntl()
  const zoom = useZoom()
  const area = useRef<HTMLDivElement>(null)
  const page = useRef<HTMLDivElement>(null)
  const [size, setSize] = useState({ width: 0, height: 0 })

  useLayoutEffect(() => {
    const element = page.current
    if (!element) return undefined
    const observer = new ResizeObserver(() =>
      setSize({ width: element.offsetWidth, height: element.offsetHeight }),
    )
    observer.observe(element)
    return () => observer.disconnect()
  }, [])

  return (
    <div className="flex h-full flex-col">
      <ViewerToolbar loadSuccess={state === 'shown'} zoom={zoom} onBack={onClose} />
      <DocumentArea area={area} open={open} className="flex">
        {state === 'loading' && <DocumentLoading />}
        {state === 'failed' && (
          <ExceptionTips
            type="error"
            description={t('kivo_dashboard_0_1_0_pdf_viewer_load_pdf_failed')}
            className="m-auto"
          />
        )}
        <div
          className="m-auto shrink-0"
          style={{ width: size.width * zoom.scale, height: size.height * zoom.scale }}
          hidden={state !== 'shown'}
        >
          <div
            ref={page}
            className="w-max origin-top-left"
            style={{ transform: `scale(${zoom.scale})` }}
          >
            {children}
          </div>
        </div>
      </DocumentArea>
    </div>
  )
}
