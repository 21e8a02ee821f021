import { DocumentViewer } from '../note/viewers/document-viewer.tsx'
import { useNote } from '../note/use-note.ts'
import { NoteBody } from './note-body.tsx'

/** A note made of a PDF, a Word or a text file. */
export function DocumentNote() {
  const taskUrl = useNote((state) => state.note?.taskDetails?.[0]?.taskUrl)
  const noteName = useNote((state) => state.note?.noteName ?? '')
  const noteType = useNote((state) => state.note?.noteType ?? '')
  return (
    <NoteBody
      notePath={taskUrl}
      source={<DocumentViewer noteName={noteName} noteType={noteType} taskUrl={taskUrl ?? ''} />}
    />
  )
}
