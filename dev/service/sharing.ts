import type {
  FailShareEmailInfo,
  ShareEmailsRequest,
  ShareFileReply,
  ShareFileRequest,
  ShareNoteLinkReply,
} from 'kivo-shared/api/sharing.ts'
import type { NoteIdRequest } from 'kivo-shared/api/library.ts'
import { ShareEmailsRCode, ShareNoteRCode } from 'kivo-shared/result-codes.ts'
import { randomBytes } from 'node:crypto'
import type { Account } from './accounts.ts'
import type { Calls } from './calls.ts'
import { filledText, flag, listOf, matching, oneOf, optional } from './fields.ts'
import { PDF_TYPE, pdfFile } from './files/pdf.ts'
import { type Text, TEXT_TYPE, textFile } from './files/text.ts'
import { WORD_TYPE, wordFile } from './files/word.ts'
import { noteOf } from './library.ts'
import { type Note, ownerIdIn } from './library-state.ts'
import { requirePlan } from './billing.ts'
import { Refusal } from './refusal.ts'
import type { Settings } from './settings.ts'
import type { Storage } from './storage.ts'
import { textOf } from './summaries.ts'
import { transcriptOf } from './transcripts.ts'

const EMAILS_AT_ONCE = 30
const BOUNCING_ADDRESS = /^bounce@/

const formats = {
  docx: { write: wordFile, type: WORD_TYPE },
  pdf: { write: pdfFile, type: PDF_TYPE },
  txt: { write: textFile, type: TEXT_TYPE },
}

/** The ways in which a note leaves Kivo: link, file, e-mail. */
export function addExportCalls(calls: Calls, storage: Storage, settings: Settings) {
  const askedFor = new Map<string, number>()
  const emailsSent = new Map<Account, number>()

  calls.post<NoteIdRequest>(
    '/api/share/note',
    { noteId: filledText },
    (call): ShareNoteLinkReply => {
      requirePlan(call.account)
      const note = noteOf(call, call.fields.noteId)
      note.shareCode ||= `${ownerIdIn(note.noteId)}-${randomBytes(6).toString('base64url')}`
      return { shareShortUrl: `${call.siteOrigin}/s/${note.shareCode}` }
    },
  )

  calls.post<ShareFileRequest>(
    '/api/share/getShareFile',
    {
      noteId: filledText,
      scene: oneOf('Summary', 'Transcription', 'FlashCard', 'AICoach', 'SummaryAndTranscription'),
      type: oneOf('docx', 'pdf', 'txt'),
      bizId: optional(filledText),
      showSpeakerName: optional(flag),
    },
    (call): ShareFileReply => {
      requirePlan(call.account)
      const { noteId, scene, type, showSpeakerName = false } = call.fields
      const note = noteOf(call, noteId)
      const key = `exports/${noteId}-${scene}-${showSpeakerName}.${type}`
      const asked = askedFor.get(key) ?? 0
      askedFor.set(key, asked + 1)
      if (asked < settings.exportWaits) {
        throw new Refusal(ShareNoteRCode.Processing, 'The file is being written')
      }
      askedFor.delete(key)
      const { write, type: contentType } = formats[type]
      const file = { bytes: write(exportedText(note, scene, showSpeakerName)), type: contentType }
      return { downloadURL: call.apiOrigin + storage.save(key, file) }
    },
  )

  calls.post<ShareEmailsRequest>(
    '/api/share/emails',
    {
      noteId: filledText,
      emails: listOf(matching(/^[^\s@]+@[^\s@]+\.[^\s@]+$/, 'an e-mail address'), EMAILS_AT_ONCE),
      showSpeakerName: flag,
      bizId: optional(filledText),
    },
    (call) => {
      requirePlan(call.account)
      const { noteId, emails } = call.fields
      noteOf(call, noteId)
      const sent = (emailsSent.get(call.account) ?? 0) + emails.length
      if (sent > settings.emailsADay) {
        throw new Refusal(ShareEmailsRCode.DailyLimitExceeded, 'No more e-mails today')
      }
      emailsSent.set(call.account, sent)
      if (emails.some((email) => BOUNCING_ADDRESS.test(email))) {
        call.account.library.failedEmail = noteId
      }
    },
  )

  calls.get(
    '/api/share/get-fail-share-email-info',
    null,
    ({ account: { library } }): FailShareEmailInfo => ({ noteId: library.failedEmail }),
  )

  calls.post('/api/share/clear-fail-share-email-info', null, ({ account: { library } }) => {
    library.failedEmail = undefined
  })
}

function exportedText(note: Note, scene: ShareFileRequest['scene'], withSpeakers: boolean): Text {
  const summaryText = textOf(note.summary)
  const transcript = transcriptOf(note).map(({ speakerName, sectionText }) =>
    withSpeakers && speakerName ? `${speakerName}: ${sectionText}` : sectionText,
  )
  const cards = note.flashcards?.flatMap(({ question, answer }) => [question, answer]) ?? []
  const chat = note.chat.map(({ sessionText }) => sessionText)
  const paragraphs: Record<string, string[]> = {
    Summary: summaryText,
    Transcription: transcript,
    SummaryAndTranscription: [...summaryText, ...transcript],
    FlashCard: cards,
    AICoach: chat,
  }
  return { title: note.name, paragraphs: paragraphs[scene] ?? [] }
}
