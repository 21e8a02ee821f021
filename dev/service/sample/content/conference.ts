import type { Content } from './content.ts'

const SEGMENTS = 10_000

const speakers = [
  'Helena Costa',
  'Mira Lindqvist',
  'Tomasz Nowak',
  'Unknown',
  'Omar Haddad',
  'Ruth Aasen',
  'Priya Raman',
  'Kenji Sato',
  'Amara Diallo',
]
const openings = [
  'Before we go on,',
  'From where I sit,',
  'In the third year',
  'What surprised us:',
  'To the question from the left:',
  'On the next slide',
  'If I may add one thing,',
]
const middles = [
  'the harbour was quieter than the numbers said',
  'the night trains carried more people than the morning ones',
  'nobody had asked the drivers',
  'the map was older than the city',
  'the trees along the tram line made the difference',
  'we counted the same bicycle twice',
]
const endings = [
  'and that changed the plan.',
  'which is why we measured again.',
  'as you can see in the corner.',
  'but only on Tuesdays.',
  'and I would do it the same way today.',
]

let transcript: string | undefined

/** Eight hours in one recording. Each passage has a number, so that it can be searched for. */
export const conference: Content = {
  language: 'en',
  get transcript() {
    transcript ??= Array.from({ length: SEGMENTS }, passage).join('\n')
    return transcript
  },
  summary: {
    title: 'City and harbour: a day of talks',
    overview:
      'Eight hours of talks about quieter streets, night trains and the people who use them, with questions from the hall.',
    keywords: ['city', 'harbour', 'night trains', 'noise'],
    takeaways: [
      ['Ask the drivers', 'They knew what the counts only showed a year later.'],
      ['Measure twice', 'Half of the surprises went away in the second year.'],
    ],
    body: Array.from(
      { length: 24 },
      (_, index) =>
        `## Talk ${index + 1}\n\nThe speaker compared two summers and three streets.\n\n- What was counted\n- What was left out\n- What the hall asked`,
    ).join('\n\n'),
  },
  questions: ['Which talk was about night trains?', 'What did the drivers know?'],
  flashcards: [['Who knew first?', 'The drivers.']],
}

function passage(_: unknown, index: number): string {
  const pick = (from: readonly string[], stride: number) =>
    from[Math.floor(index / stride) % from.length]
  const words = `${pick(openings, 1)} ${pick(middles, 3)} ${pick(endings, 2)}`
  return `${pick(speakers, 4)}: ${words} That is point ${index + 1}.`
}
