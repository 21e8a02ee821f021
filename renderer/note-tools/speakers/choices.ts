import type { CustomSpeaker } from 'kivo-shared/api/speakers.ts'

/** Those whose name contains the text; without one, all. */
export function findSpeakers(speakers: readonly CustomSpeaker[], text: string) {
  const wanted = text.trim().toLowerCase()
  return wanted ? speakers.filter(({ name }) => name.toLowerCase().includes(wanted)) : speakers
}

const QUICK_SPEAKERS = 6

/** Those whom one is likely to need: first who speaks in the note, then who was assigned last. */
export function pickQuickSpeakers(speakers: readonly CustomSpeaker[]) {
  return speakers
    .toSorted(
      (a, b) =>
        Number(b.usedInCurrentNote ?? false) - Number(a.usedInCurrentNote ?? false) ||
        (b.linkTime ?? 0) - (a.linkTime ?? 0),
    )
    .slice(0, QUICK_SPEAKERS)
}
