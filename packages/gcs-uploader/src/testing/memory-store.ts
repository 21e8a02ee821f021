import type { StoredUploadRecord, UploadStore } from '../upload-store.ts'

export class MemoryStore implements UploadStore {
  readonly #records: Map<string, StoredUploadRecord>

  constructor(records: readonly StoredUploadRecord[] = []) {
    this.#records = new Map(records.map((record) => [record.fileKey, record]))
  }

  save(record: StoredUploadRecord) {
    this.#records.set(record.fileKey, record)
  }

  remove(fileKey: string) {
    this.#records.delete(fileKey)
  }

  list() {
    return [...this.#records.values()]
  }
}
