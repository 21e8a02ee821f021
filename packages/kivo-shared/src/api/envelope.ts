/** The body of every reply of the service's REST API; `rCode` 0 is success. */
export interface ApiEnvelope<Data = unknown> {
  rCode: number
  data?: Data
  msg?: string
}

/** Milliseconds since 1970; some replies write them as decimal text. */
export type Timestamp = number | string

/** An id that is only compared and sent back as it came. */
export type OpaqueId = number | string
