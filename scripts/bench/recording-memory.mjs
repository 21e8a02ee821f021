import { once } from 'node:events'
import { createServer } from 'node:http'
import { Server } from 'socket.io'
import { serveFolder } from './static-site.mjs'

const MINUTE_BYTES = 60 * 32_000
const LINE_BYTES = MINUTE_BYTES / 12

/**
 * The page's memory after eight hours of recording against that after the first minute, in kB. The
 * sound comes as fast as the server takes it. `folder` holds the recorder's page.
 */
export async function measureRecordingMemory(chromium, { executablePath, folder }) {
  const http = createServer().listen(0, '127.0.0.1')
  await once(http, 'listening')
  const streaming = new Server(http, { cors: { origin: '*' } })
  streaming.on('connection', takeSound)
  const site = await serveFolder(folder)
  const browser = await chromium.launch({ executablePath })
  const page = await browser.newPage()
  const devtools = await page.context().newCDPSession(page)

  const memoryAfter = async (minutes) => {
    await page.evaluate((bytes) => window.record(bytes), minutes * MINUTE_BYTES)
    await devtools.send('HeapProfiler.collectGarbage')
    const { usedSize, backingStorageSize } = await devtools.send('Runtime.getHeapUsage')
    return (usedSize + backingStorageSize) / 1000
  }
  await page.goto(`${site.url}/?server=http://127.0.0.1:${http.address().port}`)
  const memory = { base: await memoryAfter(1), subject: await memoryAfter(8 * 60 - 1) }

  await browser.close()
  await streaming.close()
  site.close()
  return memory
}

/** Keeps no sound, and sends a line of text for every five seconds of it. */
function takeSound(socket) {
  let size = 0
  socket.on('audioBytes', ({ bytes, offset }, done) => {
    if (offset !== size) return done(`Byte ${size} was expected`)
    for (let line = Math.ceil(size / LINE_BYTES); line * LINE_BYTES < size + bytes.length; line++) {
      const text = 'So many words are spoken in five seconds of a usual conversation.'
      socket.emit('transcription', { segmentId: `${line}`, text, start: line * 5000 })
    }
    size += bytes.length
    done()
  })
  socket.emit('serverStartSuccess', 0, true)
}
