import type { Accounts } from './accounts.ts'
import type { Calls } from './calls.ts'
import { pdfFile, textFile, wordFile } from './files/documents.ts'
import { whiteboardPicture } from './files/picture.ts'
import { tuneFile } from './files/sound.ts'
import type { Note } from './library-state.ts'

export interface StoredFile {
  bytes: Buffer
  type: string
}

/** The files behind the notes, at "/files/" and their key: uploaded ones and those of the samples. */
export function addStorage(calls: Calls, accounts: Accounts) {
  const files = new Map<string, StoredFile>()

  calls.raw('GET', '/files/:key{.+}', ({ req }) => {
    const file = find(decodeURI(req.path))
    return file ? answerRange(file, req.header('range')) : new Response('No file', { status: 404 })
  })

  function find(path: string): StoredFile | undefined {
    return files.get(path) ?? sampleFile(path)
  }

  function sampleFile(path: string): StoredFile | undefined {
    const note = accounts.people
      .flatMap(({ library }) => library.notes)
      .find(({ origin, noteId }) => origin === path || path === recordingPath(noteId))
    if (!note) return undefined
    const file = fileOf(note)
    files.set(path, file)
    return file
  }

  return {
    find,

    /** Keeps a file and gives the path at which it can be had. */
    save(key: string, file: StoredFile): string {
      const path = `/files/${key}`
      files.set(path, file)
      return path
    },
    sizeOf: (path: string) => files.get(path)?.bytes.length,
  }
}

export type Storage = ReturnType<typeof addStorage>

/** Where the sound of a recorded meeting lies. */
export function recordingPath(noteId: string): string {
  return `/files/${noteId}-meeting.wav`
}

function fileOf({ name, fileType, seconds, segments }: Note): StoredFile {
  const paragraphs = segments.map(({ sectionText }) => sectionText)
  const text = { title: name, paragraphs }
  switch (fileType) {
    case '.pdf':
      return { bytes: pdfFile(text), type: 'application/pdf' }
    case '.docx':
      return { bytes: wordFile(text), type: WORD_TYPE }
    case '.txt':
      return { bytes: textFile(text), type: 'text/plain; charset=utf-8' }
    case '.png':
      return { bytes: whiteboardPicture(paragraphs), type: 'image/svg+xml' }
    default:
      return { bytes: tuneFile(seconds), type: 'audio/wav' }
  }
}

export const WORD_TYPE = 'application/vnd.openxmlformats-officedocument.wordprocessingml.document'

function answerRange({ bytes, type }: StoredFile, range?: string): Response {
  const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes' }
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? []
  if (first === undefined) return new Response(new Uint8Array(bytes), { headers })

  const start = Number(first)
  const end = Math.min(last ? Number(last) : Infinity, bytes.length - 1)
  if (start > end) return new Response(null, { status: 416 })
  return new Response(new Uint8Array(bytes.subarray(start, end + 1)), {
    status: 206,
    headers: { ...headers, 'Content-Range': `bytes ${start}-${end}/${bytes.length}` },
  })
}
