import type { Reply } from './control.ts'

/** Ends a call with a result code other than 0, or with an HTTP status of its own. */
export class Refusal extends Error implements Reply {
  constructor(
    readonly rCode: number,
    readonly msg: string,
    readonly data?: unknown,
    readonly status = 200,
  ) {
    super(msg)
  }
}
