import { useMemo } from 'react'
import { qrModules } from './qr-modules.ts'

/** The light edge that readers need around a code. */
const QUIET = 4

/** A link for a phone's camera; whoever sees it finds the same link beside it. */
export function QrCode({ link, size }: { link: string; size: number }) {
  const { side, path } = useMemo(() => {
    const modules = qrModules(link)
    const dark = modules.flatMap((row, y) =>
      row.flatMap((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : [])),
    )
    return { side: modules.length + 2 * QUIET, path: dark.join('') }
  }, [link])

  return (
    <svg
      aria-hidden="true"
      width={size}
      height={size}
      viewBox={`${-QUIET} ${-QUIET} ${side} ${side}`}
      shapeRendering="crispEdges"
      className="rounded-lg bg-white"
    >
      <path d={path} fill="#000" />
    </svg>
  )
}
