import type { AudioRecorderAdapter } from './audio-recorder-adapter.ts'
import { AudioWorkletAdapter } from './audio-worklet-adapter.ts'
import { ScriptProcessorAdapter } from './script-processor-adapter.ts'

export function createAudioRecorder(): AudioRecorderAdapter {
  const hasWorklets =
    'AudioWorkletNode' in window &&
    'AudioContext' in window &&
    'audioWorklet' in AudioContext.prototype
  const adapter = hasWorklets ? new AudioWorkletAdapter() : new ScriptProcessorAdapter()
  console.info('audio-recorder adapter: ', adapter.mode)
  return adapter
}
