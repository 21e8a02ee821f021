import { useState } from 'react'
import type { Pagination } from './viewer-toolbar.tsx'

/** Which page of a document is shown; `numPages` is 0 until it is known. */
export function usePages(numPages: number): Pagination {
  const [pageNumber, setPageNumber] = useState(1)
  const [typed, setTyped] = useState<string | null>(null)
  const last = Math.max(numPages, 1)

  function change(next: number) {
    setPageNumber(next)
    setTyped(null)
  }

  function commit() {
    const page = Number.parseInt(typed ?? '', 10)
    change(page >= 1 && page <= last ? page : pageNumber)
  }

  return {
    pageNumber,
    numPages,
    text: typed ?? String(pageNumber),
    type: setTyped,
    commit,
    previous: () => change(Math.max(pageNumber - 1, 1)),
    next: () => change(Math.min(pageNumber + 1, last)),
  }
}
