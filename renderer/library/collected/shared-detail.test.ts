import type { CollectedNoteDetail } from 'kivo-shared/api/collected.ts'
import type { NoteDetail, TranscriptSegment } from 'kivo-shared/api/note.ts'
import { expect, test, vi } from 'vitest'
import { getSharedNoteDetail } from '../../lib/calls/collected.ts'
import { BusinessError } from '../../lib/requests/errors.ts'
import { loadSharedNote } from './actions.ts'
import { mapNoteToSharedTabData } from './shared-detail.ts'

vi.mock('../../lib/calls/collected.ts')

const note = (rows?: readonly Partial<TranscriptSegment>[]) =>
  ({ noteName: 'Tram', splitSectionContentResults: rows }) as NoteDetail
const summary = [
  { compatibleSummaryId: 'a', summaryText: 'First' },
  { compatibleSummaryId: 'b', summaryElements: [] },
]

test.each([
  ['b', summary, { summaryId: 'b', summaryText: '', summaryElements: [] }],
  ['gone', summary, { summaryId: 'a', summaryText: 'First', summaryElements: null }],
  ['a', undefined, { summaryId: undefined, summaryText: '', summaryElements: null }],
])('a shared note shows the chosen summary, else the first (%s)', (id, list, expected) => {
  const collectSummaryResult = { summary: list, selectedSummaryId: id }
  const data = mapNoteToSharedTabData({ collectSummaryResult, collectNoteResult: note([]) })
  expect(data).toMatchObject({ ...expected, noteName: 'Tram', splitSectionContentResults: null })
})

test('speakers of a shared note can only be read', () => {
  const collectNoteResult = note([{ sequence: 1, sectionText: 'Hello', speakerId: 7 }])
  const data = mapNoteToSharedTabData({ collectSummaryResult: {}, collectNoteResult })
  expect(data.splitSectionContentResults).toEqual([
    {
      sequence: 1,
      sectionText: 'Hello',
      speakerName: '',
      speakerPortrait: '',
      timestampMs: 0,
      durationMs: 0,
      words: [],
      contentId: 0,
      compatibleContentId: '',
    },
  ])
})

test.each([
  ['complete', 'Success', { collectSummaryResult: {}, collectNoteResult: note() }],
  ['incomplete', 'Failed', { collectNoteResult: note() }],
  ['deleted by its owner', 'NoteDeleted', new BusinessError(2, 'deleted', null, false)],
  ['out of reach', 'Failed', new Error('offline')],
])('loading a shared note that is %s gives "%s"', async (_, status, answer) => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  vi.mocked(getSharedNoteDetail).mockImplementation(async () => {
    if (answer instanceof Error) throw answer
    return answer as CollectedNoteDetail
  })
  expect((await loadSharedNote('7')).status).toBe(status)
})
