import { readFileSync, writeFileSync } from 'node:fs'
import { chromium } from 'playwright-core'
import { chromiumProgram } from '../../../scripts/chromium.mjs'
import { film } from './drawing.js'
import { movieOf } from './movie.mjs'

// Draws the film in Chromium and writes it as guide.mp4: node dev/service/film/make.mjs

const CODEC = 'avc1.4d401f'
const BITS_A_SECOND = 330_000

const browser = await chromium.launch({ executablePath: chromiumProgram() })
const page = await browser.newPage()
// Only a secure page can encode.
await page.route('https://film.invalid/**', (route) =>
  route.request().url().endsWith('drawing.js')
    ? route.fulfill({
        contentType: 'text/javascript',
        body: readFileSync(new URL('drawing.js', import.meta.url)),
      })
    : route.fulfill({ contentType: 'text/html', body: '<!doctype html>' }),
)
await page.goto('https://film.invalid/')
const { frames, description } = await page.evaluate(encode, {
  codec: CODEC,
  bitrate: BITS_A_SECOND,
})
await browser.close()

const movie = movieOf(
  { ...film, description: Buffer.from(description, 'base64') },
  frames.map(({ data, isKey }) => ({ data: Buffer.from(data, 'base64'), isKey })),
)
writeFileSync(new URL('guide.mp4', import.meta.url), movie)
console.log(`guide.mp4: ${frames.length} frames, ${Math.round(movie.length / 1000)} kB`)

/** Runs in the page. */
async function encode({ codec, bitrate }) {
  const { film: size, draw } = await import('https://film.invalid/drawing.js')
  const { width, height, seconds, framesASecond } = size
  const canvas = new OffscreenCanvas(width, height)
  const context = canvas.getContext('2d')
  const toText = (bytes) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))

  const made = { frames: [], description: '' }
  const encoder = new VideoEncoder({
    output(chunk, { decoderConfig } = {}) {
      const bytes = new Uint8Array(chunk.byteLength)
      chunk.copyTo(bytes)
      made.frames.push({ data: toText(bytes), isKey: chunk.type === 'key' })
      if (decoderConfig) made.description = toText(new Uint8Array(decoderConfig.description))
    },
    error(error) {
      throw error
    },
  })
  encoder.configure({
    codec,
    width,
    height,
    bitrate,
    framerate: framesASecond,
    avc: { format: 'avc' },
  })
  for (let index = 0; index < seconds * framesASecond; index += 1) {
    draw(context, index / framesASecond)
    const timestamp = (index * 1_000_000) / framesASecond
    const frame = new VideoFrame(canvas, { timestamp })
    encoder.encode(frame, { keyFrame: index === 0 })
    frame.close()
  }
  await encoder.flush()
  return made
}
