import { rmSync } from 'node:fs'
import { readJsonFile, userDataFile, writeJsonFile } from '../json-file.ts'

// A download grows in a file of its own beside its target. A list on disk names these files, so that
// one whose run ended in the middle is found and removed.

const PART = '.part'
const listFile = () => userDataFile('downloads.json')
const growing = new Set<string>()

/** The name of a new part file, which stands in the list until `forget` is called. */
export function listPartFile(path: string) {
  const part = `${path}${PART}`
  growing.add(part)
  saveList()
  const forget = () => {
    growing.delete(part)
    saveList()
  }
  return { part, forget }
}

export function removePartFiles() {
  const list = readJsonFile(listFile())
  if (!Array.isArray(list)) return
  for (const part of list.map(String)) {
    if (!part.endsWith(PART)) continue
    try {
      rmSync(part, { force: true })
    } catch {
      // Its disk may be locked or gone.
    }
  }
}

function saveList() {
  try {
    writeJsonFile(listFile(), [...growing])
  } catch {
    // The download is worth more than its place in the list.
  }
}
