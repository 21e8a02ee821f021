const WINDOW = 100
const LEAST_HEARD = 5

/**
 * Judges by the latest chunks whether the microphone hears anything. What is missing in the window
 * counts as heard, so that there is no judgement before it has nearly filled: after some 25 seconds.
 */
export function createSilenceCheck(): (isQuiet: boolean) => boolean {
  const heard: boolean[] = Array.from({ length: WINDOW }, () => true)
  return (isQuiet) => {
    heard.push(!isQuiet)
    heard.shift()
    return heard.filter(Boolean).length < LEAST_HEARD
  }
}
