import { expect, test } from 'vitest'
import { soundNotes } from './sound-notes.ts'

test('an odd entry costs only itself', () => {
  const notes = soundNotes([{ noteId: '1', noteType: null }, null, { noteName: 'no id' }])
  expect(notes).toEqual([expect.objectContaining({ noteId: '1', noteType: '', noteName: '' })])
  expect(soundNotes(null)).toEqual([])
  expect(() => soundNotes({ list: [] })).toThrow('no list')
})
