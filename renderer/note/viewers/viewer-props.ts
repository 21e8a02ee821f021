/** What the viewer of each kind of file gets. */
export interface ViewerProps {
  /** The file's latest address; another file gets another viewer. */
  url: string
  /** The viewer is in sight. */
  open: boolean
  onClose: () => void
  onLoadingChange: (isLoading: boolean) => void
  /** The part of the file that has come; no number or an endless one when its size is unknown. */
  onLoadProgress: (share: number) => void
  /** The file can't be shown; the next opening tries anew, in another viewer. */
  onFail: () => void
}
