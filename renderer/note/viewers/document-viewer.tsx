import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Loading } from 'kivo-design/loading.tsx'
import { Tiq } from 'kivo-design/tiq.tsx'
import { AC2025101705, AC2025101706 } from 'kivo-shared/analytics/note-events.ts'
import { Suspense, useState, type ComponentType } from 'react'
import { lateView } from '../../components/late-view.tsx'
import { useIntl } from '../../i18n/i18n-provider.tsx'

export interface ViewerProps {
  url: string
  /** The viewer is in sight. */
  open: boolean
  onOpenChange: (open: boolean) => void
  onLoadingChange: (isLoading: boolean) => void
  /** The part of the file that has come; no number or an endless one when its size is unknown. */
  onLoadProgress: (share: number) => void
}

interface FileKind {
  iconfont: string
  className: string
  Viewer: ComponentType<ViewerProps>
}

const kinds: Record<string, FileKind | undefined> = {
  pdf: {
    iconfont: Iconfonts.Pdf,
    className: 'text-danger',
    Viewer: lateView(() => import('./pdf-viewer.tsx'), 'PdfViewer'),
  },
  docx: {
    iconfont: Iconfonts.Word,
    className: 'text-brand',
    Viewer: lateView(() => import('./docx-viewer.tsx'), 'DocxViewer'),
  },
  txt: {
    iconfont: Iconfonts.Txt,
    className: 'text-brand',
    Viewer: lateView(() => import('./txt-viewer.tsx'), 'TxtViewer'),
  },
}

interface DocumentViewerProps {
  noteName: string
  /** "pdf", "docx" or "txt"; anything else has no viewer. */
  noteType: string
  taskUrl: string
}

/** The file that a note was made of: a bar, and behind it the file itself, over the whole pane. */
export function DocumentViewer({ noteName, noteType, taskUrl }: DocumentViewerProps) {
  const { t } = useIntl()
  const [isExpanded, setIsExpanded] = useState(false)
  const [isLoading, setIsLoading] = useState(false)
  const [progress, setProgress] = useState(0)

  const kind = kinds[noteType]
  const isOpenable = kind !== undefined && taskUrl !== ''
  const isWaiting = isLoading || taskUrl === ''

  return (
    <>
      <button
        type="button"
        disabled={!isOpenable}
        aria-expanded={isExpanded}
        className="flex h-13 w-full max-w-150 shrink-0 items-center gap-3 rounded-2xl border bg-surface px-4 text-start transition select-none enabled:hover:border-brand/40 enabled:hover:shadow-glow enabled:active:bg-fill-soft"
        onClick={() => {
          if (isExpanded) AC2025101706()
          else AC2025101705()
          setIsExpanded(!isExpanded)
        }}
      >
        <Tiq size={20} className={kind?.className}>
          {kind?.iconfont}
        </Tiq>
        <span
          dir="auto"
          title={noteName}
          className={`line-clamp-2 min-w-0 flex-1 type-title-14 wrap-anywhere ${isWaiting ? 'text-ink-muted' : ''}`}
        >
          {isWaiting ? t('kivo_dashboard_0_1_0_file_viewer_loading') : noteName}
        </span>
        {isWaiting ? <Progress share={progress} /> : <Tiq size={16}>{Iconfonts.ArrowEnter}</Tiq>}
      </button>

      {kind && isOpenable && (
        // Stays there while it is closed, so that the document keeps its page and size.
        <div className="absolute inset-0 z-20 bg-page" hidden={!isExpanded}>
          <Suspense>
            <kind.Viewer
              url={taskUrl}
              open={isExpanded}
              onOpenChange={setIsExpanded}
              onLoadingChange={setIsLoading}
              onLoadProgress={setProgress}
            />
          </Suspense>
        </div>
      )}
    </>
  )
}

function Progress({ share }: { share: number }) {
  const isKnown = Number.isFinite(share) && share > 0
  if (!isKnown) return <Loading />
  return (
    <span className="type-caption-14 text-ink-muted tabular-nums">
      {Math.min(Math.round(share * 100), 100)}%
    </span>
  )
}
