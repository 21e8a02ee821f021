const WINDOW = 100
const LEAST_HEARD = 5

/**
 * Tells from the latest 100 chunks whether the microphone is silent. Until there are so many, the missing ones
 * count as sound, so silence is first reported after some 25 seconds.
 */
export function createSilenceCheck(): (isQuiet: boolean) => boolean {
  const heard: boolean[] = Array.from({ length: WINDOW }, () => true)
  return (isQuiet) => {
    heard.push(!isQuiet)
    heard.shift()
    return heard.filter(Boolean).length < LEAST_HEARD
  }
}
