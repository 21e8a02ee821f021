export interface Schedulable {
  /** False once it has started, or needs no start any more. */
  readonly needsStart: boolean
  start: () => Promise<void>
}

/** Starts what waits in its order of arrival, a set number at a time. */
export class Scheduler {
  readonly #concurrency: number
  readonly #queue: Schedulable[] = []
  #active = 0

  constructor(concurrency: number) {
    this.#concurrency = concurrency
  }

  enqueue(unit: Schedulable) {
    this.#queue.push(unit)
    this.#fillSlots()
  }

  /** Each started unit calls it once, when its start has ended. */
  release() {
    this.#active -= 1
    this.#fillSlots()
  }

  #fillSlots() {
    while (this.#active < this.#concurrency) {
      const unit = this.#queue.shift()
      if (!unit) return
      if (!unit.needsStart) continue
      this.#active += 1
      void unit.start()
    }
  }
}
