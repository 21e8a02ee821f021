import type { Parts } from './stored-file.ts'

const HEADER_BYTES = 44
const SAMPLE_BYTES = 2

interface SoundFormat {
  samplesASecond: number
  dataBytes: number
}

/** The header that makes plain 16-bit samples of one channel a WAV file. */
export function soundHeader({ samplesASecond, dataBytes }: SoundFormat): Buffer {
  const header = Buffer.alloc(HEADER_BYTES)
  header.write('RIFF')
  header.writeUInt32LE(HEADER_BYTES - 8 + dataBytes, 4)
  header.write('WAVEfmt ', 8)
  header.writeUInt32LE(16, 16)
  header.writeUInt16LE(1, 20)
  header.writeUInt16LE(1, 22)
  header.writeUInt32LE(samplesASecond, 24)
  header.writeUInt32LE(samplesASecond * SAMPLE_BYTES, 28)
  header.writeUInt16LE(SAMPLE_BYTES, 32)
  header.writeUInt16LE(SAMPLE_BYTES * 8, 34)
  header.write('data', 36)
  header.writeUInt32LE(dataBytes, 40)
  return header
}

const SAMPLES_A_SECOND = 8000
const NOTES_HZ = [262, 330, 392, 440, 392, 330, 294, 196]

/** A quiet tune of any length. Only what is asked for is made, so hours need no more memory than seconds. */
export function tuneOf(seconds: number): Parts {
  const dataBytes = seconds * SAMPLES_A_SECOND * SAMPLE_BYTES
  const header = soundHeader({ samplesASecond: SAMPLES_A_SECOND, dataBytes })
  return {
    length: header.length + dataBytes,
    *read(start, end) {
      if (start < header.length) yield header.subarray(start, end)
      tune ??= playTune()
      for (let position = Math.max(start, header.length); position < end;) {
        const place = (position - header.length) % tune.length
        const part = tune.subarray(place, place + end - position)
        yield part
        position += part.length
      }
    },
  }
}

let tune: Buffer | undefined

function playTune(): Buffer {
  const samples = new Int16Array(NOTES_HZ.length * SAMPLES_A_SECOND)
  for (const [index] of samples.entries()) {
    const second = Math.floor(index / SAMPLES_A_SECOND)
    const place = (index % SAMPLES_A_SECOND) / SAMPLES_A_SECOND
    const pitch = NOTES_HZ[second] ?? 0
    const loudness = Math.min(1, place * 40) * Math.exp(-3 * place)
    samples[index] = 5000 * loudness * Math.sin(2 * Math.PI * pitch * place)
  }
  return Buffer.from(samples.buffer)
}
