import { AudioPlayer } from '../note/player/audio-player.tsx'
import { useNote } from '../note/use-note.ts'
import { NoteBody } from './note-body.tsx'

/** A recording, or an imported sound or film. */
export function AudioNote() {
  const taskUrl = useNote((state) => state.note?.taskDetails?.[0]?.taskUrl)
  return <NoteBody notePath={taskUrl} source={<AudioPlayer src={taskUrl ?? ''} />} />
}
