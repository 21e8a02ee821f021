import { expect, test } from 'vitest'
import { frameAddress } from './youtube-player.tsx'

test.each([
  ['https://video.example/embed/1', 'https://video.example/embed/1?playsinline=1'],
  ['https://video.example/embed/1?start=5', 'https://video.example/embed/1?start=5&playsinline=1'],
  ['javascript:alert(1)', ''],
  ['', ''],
])('the frame of "%s" shows "%s"', (src, address) => {
  expect(frameAddress(src)).toBe(address)
})
