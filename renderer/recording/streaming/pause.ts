/** A pause that the server is told of once it has this much of the recording. */
export class Pause {
  tries = 0
  end!: (error?: Error) => void
  readonly result = new Promise<void>((resolve, reject) => {
    this.end = (error) => (error ? reject(error) : resolve())
  })
  /** Settles however the pause ends. */
  readonly over = this.result.catch(() => {})

  constructor(readonly size: number) {}
}
