/** A piece of the live transcript as the streaming server sends it. */
export interface RealtimeTranscriptItem {
  /** A later item of the same segment replaces it; some servers name none. */
  segmentId?: string
  text: string
  /** Milliseconds from the start of the recording. */
  start: number
  isFinal: boolean
}
