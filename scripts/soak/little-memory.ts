import type * as dataManager from '../../renderer/recording/streaming/data-manager.ts'

/** The queue of recorded sound, in a memory that is full long before hours have been heard. */
export async function withLittleMemory(load: () => Promise<typeof dataManager>, bytes: number) {
  const module = await load()
  class DataManager extends module.DataManager {
    constructor() {
      super(bytes)
    }
  }
  return { ...module, DataManager }
}
