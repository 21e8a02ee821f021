import { expect, test } from 'vitest'
import { convertFloat32ToInt16 } from './audio-recorder.ts'
import { calculateVolumeGrid, useRecorderVolume } from './volume.ts'

test('samples become whole numbers, cut off at the limits', () => {
  const samples = Float32Array.of(-2, -1, -0.5, 0, 0.5, 1, 2, NaN)
  expect([...convertFloat32ToInt16(samples)]).toEqual([
    -32768, -32768, -16384, 0, 16384, 32767, 32767, 0,
  ])
})

test.each([
  [10, [0, 1, 2, 3, 4, 5, 7, 8, 9, 9, 10]],
  [12, [0, 1, 2, 3, 5, 6, 8, 9, 10, 11, 12]],
])('%i cells light up with the volume; silence and soft sounds are quiet', (cells, expected) => {
  const volumes = [0, 1, 999, 1000, 3000, 3001, 4000, 10_000, 10_001, 13_000, 13_001]
  const grids = volumes.map((volume) => calculateVolumeGrid(Int16Array.of(volume, -volume), cells))
  expect(grids.map(({ gridCount }) => gridCount)).toEqual(expected)
  expect(grids.map(({ isQuiet }) => isQuiet).lastIndexOf(true)).toBe(volumes.indexOf(999))
  expect(useRecorderVolume.getState()).toEqual({ gridCount: cells, isQuiet: false })
})
