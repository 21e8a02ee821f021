import { expect, test } from 'vitest'
import { createSpeakerColorMapper, getSpeakerColor, SPEAKER_COLORS } from './speaker-colors.ts'

test('speakers are coloured in the order in which they first speak', () => {
  const names = ['A', 'Unknown', 'B', 'A', ' C ', '', 'D', 'E', 'F', 'G', 'H']
  const colorOf = createSpeakerColorMapper(names.map((speakerName) => ({ speakerName })))
  expect(['A', 'Unknown', 'B', 'C', 'H', 'nobody'].map((name) => colorOf(name))).toEqual([
    0,
    undefined,
    1,
    2,
    7,
    undefined,
  ])
  expect(getSpeakerColor('H', 7)).toBe(SPEAKER_COLORS[0])
  expect(getSpeakerColor('Unknown', 0)).toEqual(getSpeakerColor('Zoe'))
})
