import { describeError } from 'kivo-shared/describe-error.ts'
import { wait } from 'kivo-shared/wait.ts'
import processorUrl from './pcm-processor.ts?worker&url'

/** How long the processor's file may take: the web site can be slow while the streaming server is quick. */
const LOADING_LIMIT_MS = 3000
const BLOCK_SAMPLES = 128
const OLDER_BLOCK_SAMPLES = 4096

const AudioRecorderMode = {
  MediaRecorder: 0,
  AudioWorklet: 1,
  ScriptProcessor: 2,
  NotSupported: 3,
} as const

export interface Block {
  samples: Float32Array
  /** When it was recorded, by `Date.now()`: the audio thread has no `performance.now()`. */
  at: number
}
type Receive = (block: Block) => void

export interface SoundReader {
  node: AudioNode
  end: () => void
}

/** Creates a node that reads the sound on the browser's audio thread, so that a busy page loses nothing. */
export async function createSoundReader(
  context: AudioContext,
  receive: Receive,
): Promise<SoundReader> {
  try {
    const tooLate = wait(LOADING_LIMIT_MS).then(() => {
      throw new Error('The processor took too long to load')
    })
    await Promise.race([context.audioWorklet.addModule(processorUrl), tooLate])
  } catch (error) {
    // After a release, the site may no longer have the file that belongs to this page.
    console.warn('[audio-worklet]', describeError(error))
    console.info('audio-recorder adapter: ', AudioRecorderMode.ScriptProcessor)
    return createOlderReader(context, receive)
  }
  console.info('audio-recorder adapter: ', AudioRecorderMode.AudioWorklet)
  // Some browsers deliver both channels of a microphone, and the voice may be on either.
  const oneChannel = { channelCount: 1, channelCountMode: 'explicit' } as const
  const node = new AudioWorkletNode(context, 'pcm-processor', oneChannel)
  node.port.onmessage = ({ data }: MessageEvent<Block>) => receive(data)
  // Until its processor ends, the browser keeps a node in memory, and with it the whole recorder.
  return { node, end: () => node.port.postMessage('end') }
}

/**
 * Needs no file, but reads the sound on the page's own thread: whenever the page is busy for longer than a block
 * lasts, sound is lost. So the blocks are long. They are cut up here, since a pause may begin in the middle of one.
 */
function createOlderReader(context: AudioContext, receive: Receive): SoundReader {
  const node = context.createScriptProcessor(OLDER_BLOCK_SAMPLES, 1, 1)
  node.onaudioprocess = ({ inputBuffer }) => {
    const samples = inputBuffer.getChannelData(0)
    const start = Date.now() - inputBuffer.duration * 1000
    for (let place = 0; place < samples.length; place += BLOCK_SAMPLES) {
      const at = start + (place / context.sampleRate) * 1000
      receive({ samples: samples.slice(place, place + BLOCK_SAMPLES), at })
    }
  }
  return { node, end: () => (node.onaudioprocess = null) }
}
