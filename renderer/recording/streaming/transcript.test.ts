import type { RealtimeTranscriptItem } from 'kivo-shared/api/recording.ts'
import { expect, test } from 'vitest'
import { createTranscriptMerge, type Segment } from './transcript.ts'

type Item = [segmentId: string | undefined, text: string, start?: number, isFinal?: boolean]

function merged(...items: Item[]): string[] {
  const merge = createTranscriptMerge()
  let list: readonly Segment[] = []
  for (const [segmentId, text, start = 0, isFinal = false] of items) {
    const item: RealtimeTranscriptItem = { segmentId, text, start, isFinal }
    list = merge(list, item) ?? list
  }
  return list.map(({ segmentId, text }) => `${segmentId} ${text}`)
}

test.each<[string, Item[], string[]]>([
  [
    'a later version replaces its segment where it stands',
    [
      ['a', 'Goo'],
      ['b', 'Hel'],
      ['b', 'Hello'],
      ['a', 'Good'],
      ['b', ''],
    ],
    ['a Good', 'b Hello'],
  ],
  [
    'segments without an id are told apart by their start and their end',
    [
      [undefined, 'One'],
      [undefined, 'One two'],
      [undefined, 'One two three.', 0, true],
      [undefined, 'Four', 900],
      [undefined, '', 900, true],
      [undefined, 'Five', 900],
    ],
    ['1 One two three.', '3 Four', '4 Five'],
  ],
])('%s', (_, items, expected) => {
  expect(merged(...items)).toEqual(expected)
})
