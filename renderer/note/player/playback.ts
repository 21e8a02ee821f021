import { describeError } from 'kivo-shared/describe-error.ts'
import { createStore, type StoreApi } from 'zustand'

export const PLAYBACK_RATES = [0.5, 0.75, 1, 1.25, 1.5, 2] as const

/** How a media element says that it can't read a format. */
export const MEDIA_ERR_SRC_NOT_SUPPORTED = 4

/** A start that takes no longer shows no sign of waiting. */
const LOADING_MARK_MS = 200

export interface PlaybackFailure {
  kind: 'unsupported' | 'load' | 'play'
  /** The user has pressed play again on what can't be played. */
  isRepeated: boolean
}

export interface PlaybackState {
  /** The position shown, in seconds. */
  seek: number
  /** In seconds; 0 until the sound says how long it is. */
  duration: number
  rate: number
  isPlaying: boolean
  isWaiting: boolean
  isDragging: boolean
  /** Changes with each time that the user has to be told. */
  failure: PlaybackFailure | null
}

export interface Playback {
  state: StoreApi<PlaybackState>
  togglePlay: () => void
  changeRate: (rate: number) => void
  /** Shows another position; the sound follows with `moveTo`. */
  changeSeek: (seconds: number) => void
  moveTo: (seconds: number) => void
  jumpSeek: (difference: number) => void
  setDragging: (isDragging: boolean) => void
  /** Plays something else from now on, or nothing. */
  setSource: (src: string) => void
}

/**
 * Plays one sound at a time through the page's own media element, which begins before the whole file has
 * come and keeps only what it needs of it.
 */
export function createPlayback(): Playback {
  const state = createStore<PlaybackState>()(() => ({
    seek: 0,
    duration: 0,
    rate: 1,
    isPlaying: false,
    isWaiting: false,
    isDragging: false,
    failure: null,
  }))
  const { getState, setState } = state

  let source = ''
  let sound: HTMLAudioElement | null = null
  let frame = 0
  let waitTimer: ReturnType<typeof setTimeout> | undefined

  function followPosition() {
    cancelAnimationFrame(frame)
    const next = () => {
      if (!sound) return
      if (!getState().isDragging) setState({ seek: sound.currentTime })
      frame = requestAnimationFrame(next)
    }
    frame = requestAnimationFrame(next)
  }

  function awaitSound() {
    clearTimeout(waitTimer)
    waitTimer = setTimeout(() => setState({ isWaiting: true }), LOADING_MARK_MS)
  }

  function stopWaiting() {
    clearTimeout(waitTimer)
    setState({ isWaiting: false })
  }

  function unload() {
    cancelAnimationFrame(frame)
    stopWaiting()
    const old = sound
    sound = null
    if (old) {
      old.pause()
      // Without an address the browser gives up the connection, and what it has loaded.
      old.removeAttribute('src')
      old.load()
    }
    setState({ seek: 0, duration: 0, isPlaying: false, isDragging: false })
  }

  function fail(kind: PlaybackFailure['kind'], error: unknown) {
    console.error(`[audio-player] ${kind} error:`, describeError(error))
    unload()
    setState({ failure: { kind, isRepeated: false } })
  }

  function load() {
    setState({ failure: null })
    if (!source) return
    const audio = new Audio()
    audio.preload = 'auto'
    audio.src = source
    audio.defaultPlaybackRate = getState().rate
    audio.playbackRate = getState().rate

    const on = (type: string, listener: () => void) =>
      audio.addEventListener(type, () => {
        if (sound === audio) listener()
      })
    on('durationchange', () => {
      if (Number.isFinite(audio.duration)) setState({ duration: audio.duration })
    })
    on('playing', () => {
      stopWaiting()
      setState({ isPlaying: true })
      followPosition()
    })
    on('waiting', awaitSound)
    on('pause', () => {
      cancelAnimationFrame(frame)
      stopWaiting()
      setState({ isPlaying: false })
    })
    on('ended', () => setState(({ duration }) => ({ isPlaying: false, seek: duration })))
    on('error', () => {
      const isUnsupported = audio.error?.code === MEDIA_ERR_SRC_NOT_SUPPORTED
      fail(isUnsupported ? 'unsupported' : 'load', audio.error?.message)
    })
    sound = audio
  }

  function moveTo(seconds: number) {
    setState({ seek: seconds })
    if (sound) sound.currentTime = seconds
  }

  return {
    state,
    moveTo,

    togglePlay() {
      if (getState().isPlaying) {
        sound?.pause()
        return
      }
      const { failure } = getState()
      if (failure) {
        setState({ failure: { ...failure, isRepeated: true } })
        return
      }
      const audio = sound
      if (!audio) return
      const { seek, duration } = getState()
      if (duration > 0 && seek >= duration) moveTo(0)
      awaitSound()
      audio.play().catch((error: unknown) => {
        // A pause before the first tone is no failure, nor is another sound.
        const isGivenUp = error instanceof DOMException && error.name === 'AbortError'
        if (sound === audio && !isGivenUp) fail('play', error)
      })
    },

    changeRate(rate) {
      setState({ rate })
      if (!sound) return
      sound.defaultPlaybackRate = rate
      sound.playbackRate = rate
    },

    changeSeek: (seek) => setState({ seek }),

    jumpSeek(difference) {
      const { seek, duration } = getState()
      moveTo(Math.min(Math.max(seek + difference, 0), duration))
    },

    setDragging: (isDragging) => setState({ isDragging }),

    setSource(src) {
      unload()
      source = src
      load()
    },
  }
}

/** The file ending of an address, in lower case; empty when there is none. */
export function extractFormat(src: string): string {
  return /\.([a-z\d]+)$/i.exec(src.split(/[?#]/)[0] ?? '')?.[1]?.toLowerCase() ?? ''
}
