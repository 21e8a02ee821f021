import { expect, test } from 'vitest'
import { clampWorkbenchBounds, findVisibleWorkArea } from './geometry.ts'

const primary = { x: 0, y: 0, width: 1920, height: 1040 }
const right = { x: 1920, y: 0, width: 1280, height: 600 }
const minSize = { width: 1024, height: 640 }

const box = (x: number, y: number, width: number, height: number) => ({ x, y, width, height })

test.each([
  ['stays where it was', box(200, 100, 1200, 800), box(200, 100, 1200, 800)],
  ['may hang partly off its display', box(-300, 900, 1200, 800), box(-300, 900, 1200, 800)],
  ['keeps its title bar in reach', box(200, -400, 1200, 800), box(200, 0, 1200, 800)],
  ['is whole pixels large', box(0.4, 0, 1200.4, 800), box(0, 0, 1200, 800)],
  ['grows to the minimum', box(10, 10, 300, 300), box(10, 10, 1024, 640)],
  ['is cut to a small display', box(1930, 0, 1440, 900), box(1930, 0, 1280, 600)],
  ['comes back when hardly seen', box(1870, 2000, 1200, 800), box(360, 120, 1200, 800)],
  ['comes back when only 50 pixels show', box(-1150, 0, 1200, 801), box(360, 120, 1200, 801)],
  ['comes back when cutting it would hide it', box(-2500, 0, 2700, 800), box(0, 120, 1920, 800)],
  ['stays on the first of two displays', box(1320, 0, 1200, 600), box(1320, 0, 1200, 640)],
])('a saved workbench %s', (_case, saved, expected) => {
  const host = findVisibleWorkArea(saved, [primary, right])
  expect(clampWorkbenchBounds(saved, host, primary, minSize)).toEqual(expected)
})
