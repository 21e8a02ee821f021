import { isRecord, readJsonFile, writeJsonFile } from '../json-file.ts'

/** The release that the next start should find installed. */
export interface PendingInstall {
  version: string
  buildNumber: number
}

export function createFileUpdaterPersistence(filePath: string) {
  return {
    readPending(): PendingInstall | null {
      const file = readJsonFile(filePath)
      if (!isRecord(file) || !isRecord(file.pending)) return null
      const { version, buildNumber } = file.pending
      if (typeof version !== 'string' || typeof buildNumber !== 'number') return null
      return { version, buildNumber }
    },

    writePending(pending: PendingInstall) {
      writeJsonFile(filePath, { pending })
    },

    clearPending() {
      try {
        writeJsonFile(filePath, { pending: null })
      } catch {
        // If the record can't be cleared, the next start reports this installation again.
      }
    },
  }
}

export type UpdaterPersistence = ReturnType<typeof createFileUpdaterPersistence>
