import { DocumentLoading } from 'kivo-components/document-loading.tsx'
import { ExceptionTips } from 'kivo-components/exception-tips.tsx'
import { AC2025101706 } from 'kivo-shared/analytics/note-events.ts'
import { useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { ViewerToolbar } from './viewer-toolbar.tsx'
import { useZoom } from './zoom.ts'

interface ScaledPageProps {
  state: 'loading' | 'shown' | 'failed'
  onBack: () => void
  /** Laid out once; the zoom only draws it larger or smaller. */
  children: ReactNode
}

/** A document that is one long page, under the toolbar. */
export function ScaledPage({ state, onBack, children }: ScaledPageProps) {
  const { t } = useIntl()
  const zoom = useZoom()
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
      <ViewerToolbar
        loadSuccess={state === 'shown'}
        zoom={zoom}
        onBack={() => {
          AC2025101706()
          onBack()
        }}
      />
      <div className="relative flex min-h-0 flex-1 overflow-auto bg-fill-soft">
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
      </div>
    </div>
  )
}
