import type { TranscriptSegment } from 'kivo-shared/api/note.ts'
import type {
  ApplySpeakerReply,
  ApplySpeakerRequest,
  CustomSpeaker,
  CustomSpeakerListRequest,
  CustomSpeakerPage,
  DeleteSpeakerRequest,
  RenameSpeakerReply,
  RenameSpeakerRequest,
  UnbindSpeakerRequest,
} from 'kivo-shared/api/speakers.ts'
import { SpeakerScope, SpeakerType } from 'kivo-shared/note-enums.ts'
import { SpeakerRCode } from 'kivo-shared/result-codes.ts'
import type { Call, Calls } from './calls.ts'
import { filledText, oneOf, opaqueId, optional } from './fields.ts'
import { type Library, nextId, type SavedSpeaker } from './library-state.ts'
import { Refusal } from './refusal.ts'
import { transcriptOf, UNKNOWN_SPEAKER } from './transcripts.ts'

const PAGE_SIZE = 20
const NAME_LENGTH = { min: 2, max: 20 }

const part = {
  noteId: filledText,
  taskId: opaqueId,
  contentId: filledText,
  scope: oneOf(...Object.values(SpeakerScope)),
}

/** The speakers that a user saved by name, and the parts of notes that they speak. */
export function addSpeakerCalls(calls: Calls) {
  calls.post<CustomSpeakerListRequest>(
    '/api/speaker/custom/list',
    {
      noteId: filledText,
      keyword: optional(filledText),
      cursor: optional(filledText),
      pageSize: oneOf(PAGE_SIZE),
    },
    ({
      fields: { noteId, keyword = '', cursor = '0' },
      account: { library },
    }): CustomSpeakerPage => {
      const found = library.speakers.filter(({ name }) =>
        name.toLowerCase().includes(keyword.toLowerCase()),
      )
      const end = Number(cursor) + PAGE_SIZE
      const hasMore = found.length > end
      return {
        items: found.slice(Number(cursor), end).map((one) => speakerEntry(library, one, noteId)),
        nextCursor: hasMore ? String(end) : null,
        hasMore,
      }
    },
  )

  calls.post<ApplySpeakerRequest>(
    '/api/speaker/apply',
    { ...part, speakerId: optional(opaqueId), name: optional(filledText) },
    (call): ApplySpeakerReply => {
      const { library } = call.account
      const { speakerId, name } = call.fields
      const spoken = segmentsMeant(call)
      const known = library.speakers.find((one) =>
        name === undefined ? one.speakerId === speakerId : one.name === name,
      )
      if (!known && name === undefined) throw notFound()

      const speaker = known ?? { speakerId: nextId(library), name: validName(name), linkedAt: 0 }
      if (!known) library.speakers.unshift(speaker)
      speaker.linkedAt = Date.now()
      for (const segment of spoken) {
        segment.speakerId = speaker.speakerId
        segment.speakerName = speaker.name
        segment.speakerType = SpeakerType.Custom
      }
      return { speakerId: speaker.speakerId, name: speaker.name, speakerCreated: !known }
    },
  )

  calls.post<UnbindSpeakerRequest>('/api/speaker/unbind', part, (call) => {
    for (const segment of segmentsMeant(call)) {
      segment.speakerId = null
      segment.speakerName = UNKNOWN_SPEAKER
      segment.speakerType = SpeakerType.Unknown
    }
  })

  calls.post<RenameSpeakerRequest>(
    '/api/speaker/custom/rename',
    { speakerId: opaqueId, name: filledText },
    ({ fields: { speakerId, name }, account: { library } }): RenameSpeakerReply => {
      const speaker = speakerOf(library, speakerId)
      if (library.speakers.some((one) => one !== speaker && one.name === name)) {
        throw new Refusal(SpeakerRCode.NameConflict, 'Another speaker has this name')
      }
      speaker.name = validName(name)
      for (const segment of segmentsOfSpeaker(library, speaker)) segment.speakerName = name
      return { name }
    },
  )

  calls.post<DeleteSpeakerRequest>(
    '/api/speaker/custom/delete',
    { speakerId: opaqueId },
    ({ fields: { speakerId }, account: { library } }) => {
      const speaker = speakerOf(library, speakerId)
      if (segmentsOfSpeaker(library, speaker).length > 0) {
        throw new Refusal(SpeakerRCode.SpeakerInUse, 'The speaker is used in notes')
      }
      library.speakers = library.speakers.filter((other) => other !== speaker)
    },
  )
}

function segmentsMeant({ fields, account: { library } }: Call<UnbindSpeakerRequest>) {
  const note = library.notes.find(({ noteId }) => noteId === fields.noteId)
  const segments = note ? transcriptOf(note) : []
  const segment = segments.find((one) => one.compatibleContentId === fields.contentId)
  if (!note || !segment) throw notFound()
  if (note.isSample) throw new Refusal(SpeakerRCode.UnsupportedNote, 'A sample note stays as it is')
  if (note.taskId !== fields.taskId)
    throw new Refusal(SpeakerRCode.StaleTask, 'The note has changed')
  if (fields.scope === SpeakerScope.ThisPart) return [segment]
  const { speakerId, speakerName } = segment
  return segments.filter((one) =>
    speakerId ? one.speakerId === speakerId : one.speakerName === speakerName,
  )
}

function speakerEntry(library: Library, speaker: SavedSpeaker, noteId: string): CustomSpeaker {
  const spoken = segmentsOfSpeaker(library, speaker)
  const note = library.notes.find((one) => one.noteId === noteId)
  return {
    speakerId: speaker.speakerId,
    name: speaker.name,
    canDelete: spoken.length === 0,
    usedInCurrentNote: spoken.some((segment) => note?.segments?.includes(segment)),
    linkTime: speaker.linkedAt,
  }
}

function segmentsOfSpeaker({ notes }: Library, { speakerId }: SavedSpeaker): TranscriptSegment[] {
  return notes.flatMap(({ segments = [] }) => segments).filter((one) => one.speakerId === speakerId)
}

function speakerOf(library: Library, speakerId: unknown): SavedSpeaker {
  const speaker = library.speakers.find((one) => one.speakerId === speakerId)
  if (!speaker) throw notFound()
  return speaker
}

function validName(name = ''): string {
  const { length } = Array.from(name)
  if (name === name.trim() && length >= NAME_LENGTH.min && length <= NAME_LENGTH.max) return name
  throw new Refusal(SpeakerRCode.InvalidName, 'This name can’t be used')
}

function notFound() {
  return new Refusal(SpeakerRCode.ResourceNotFoundOrForbidden, 'No such speaker or part')
}
