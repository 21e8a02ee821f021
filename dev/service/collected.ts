import type {
  CollectedNoteDetail,
  CollectIdRequest,
  CollectNoteReply,
  ShareUrlRequest,
} from 'kivo-shared/api/collected.ts'
import type { NoteIdRequest } from 'kivo-shared/api/library.ts'
import { NoteShareStatus } from 'kivo-shared/note-enums.ts'
import { CollectNoteRCode } from 'kivo-shared/result-codes.ts'
import type { Accounts } from './accounts.ts'
import type { Calls } from './calls.ts'
import { filledText, text } from './fields.ts'
import { nextId, ownerIdIn } from './library-state.ts'
import { noteDetail } from './note-detail.ts'
import { Refusal } from './refusal.ts'

const DELETED_RCODE = 2
const signCollectId = { sign: ({ collectId }: CollectIdRequest) => [collectId] }

/** Notes shared by link, and the notes of others that a user collected. */
export function addSharingCalls(calls: Calls, accounts: Accounts) {
  calls.post<ShareUrlRequest>(
    '/api/collect/collectNote',
    { shareUrl: text },
    ({ fields: { shareUrl }, account }): CollectNoteReply => {
      const { owner, note } = sharedNote(accounts, shareUrl)
      if (owner === account) throw new Refusal(CollectNoteRCode.OwnNote, 'This is your own note')

      const { library } = account
      const known = library.collected.find((one) => one.note === note)
      if (known) {
        const data: CollectNoteReply = { collectNoteResult: { collectId: known.collectId } }
        throw new Refusal(CollectNoteRCode.AlreadyCollected, 'You have this note already', data)
      }
      const collectId = nextId(library)
      library.collected.unshift({
        collectId,
        collectedAt: Date.now(),
        note,
        owner: owner.library,
      })
      return { collectNoteResult: { collectId } }
    },
  )

  calls.post<ShareUrlRequest>(
    '/api/collect/getNoteIdByShareUrl',
    { shareUrl: filledText },
    ({ fields: { shareUrl } }): NoteIdRequest => ({
      noteId: sharedNote(accounts, shareUrl).note.noteId,
    }),
  )

  calls.post<CollectIdRequest>(
    '/api/collect/getNoteResult',
    { collectId: filledText },
    ({ fields: { collectId }, account, apiOrigin }): CollectedNoteDetail => {
      const collected = account.library.collected.find((one) => one.collectId === collectId)
      if (!collected) throw new Refusal(1, 'No such collected note')
      const { note, owner } = collected
      if (!owner.notes.includes(note))
        throw new Refusal(DELETED_RCODE, 'The owner deleted the note')
      const { summaryId, summaryText, summaryElements } = note.summary
      return {
        collectSummaryResult: {
          summary: [{ compatibleSummaryId: summaryId, summaryText, summaryElements }],
          selectedSummaryId: summaryId,
        },
        collectNoteResult: {
          ...noteDetail(note, { apiOrigin, folders: [] }),
          shareStatus: NoteShareStatus.Shared,
        },
      }
    },
    signCollectId,
  )

  calls.post<CollectIdRequest>(
    '/api/collect/cancelCollect',
    { collectId: filledText },
    ({ fields: { collectId }, account: { library } }) => {
      library.collected = library.collected.filter((one) => one.collectId !== collectId)
    },
    signCollectId,
  )
}

export function findShared(accounts: Accounts, code: string) {
  const owner = accounts.find(ownerIdIn(code))
  const note = owner?.library.notes.find(({ shareCode }) => shareCode === code)
  return owner && note && { owner, note }
}

function sharedNote(accounts: Accounts, shareUrl: string) {
  const code = /^https?:\/\/[^/]+\/s\/([\w-]+)$/.exec(shareUrl)?.[1]
  if (!code) throw new Refusal(CollectNoteRCode.InvalidNote, 'This is no link to a note')
  const shared = findShared(accounts, code)
  if (shared) return shared
  throw new Refusal(CollectNoteRCode.NoteNotFound, 'The note is gone, or its link has expired')
}
