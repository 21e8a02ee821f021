import type { Content } from './content.ts'

export const welcome: Content = {
  language: 'en',
  transcript: `
Kivo: Hello, and welcome. This is a sample note, so that you can look around before you record something yourself.
Kivo: Everything that was said stands here, with the time and the name of the speaker.
Kivo: The summary is on the other tab. It was written while you were still looking for your headphones.
Kivo: And when you don't want to read at all, ask the coach. It knows this note by heart.`,
  summary: {
    title: 'Your first note',
    overview: 'A short tour: the transcript, the summary, and the coach that answers questions.',
    keywords: ['welcome', 'first steps'],
    takeaways: [
      ['Record', 'Press “Instant Record” and speak.'],
      ['Ask', 'The coach answers questions about any note.'],
    ],
    body: `## Try it

1. Record a minute of your day.
2. Read the summary.
3. Ask the coach what you forgot.`,
  },
  questions: ['What can I do with this note?'],
  flashcards: [['Who answers questions about a note?', 'The coach.']],
}

export const walkHome: Content = {
  language: 'en',
  transcript: `
The bakery on the corner closes at six now, so the whole street goes quiet earlier. You notice it with your ears first.
Maybe that is the opening for the talk. Not the numbers. The sound of a street an hour before and an hour after.
I could ask Omar for his recordings from the harbour. He has the same place in winter and in summer.
And don't forget: call the print shop about the thicker paper.`,
  summary: {
    title: 'A quieter opening for the talk',
    overview:
      'An idea from the way home: open the talk with the sound of a street instead of numbers.',
    keywords: ['talk', 'sound', 'ideas'],
    takeaways: [['Start with sound', 'One street, an hour before and an hour after closing time.']],
    body: `- [ ] Ask Omar for the harbour recordings
- [ ] Call the print shop about the paper`,
  },
  questions: ['What do I have to do tomorrow?'],
  flashcards: [],
}

export const quietHours: Content = {
  language: 'en',
  transcript: `
After nine in the evening the screen should get out of the way. Darker paper, warmer ink, no red dots.
Not a night mode. More like someone turning the lamp down a little.`,
  summary: {
    title: 'Like turning the lamp down',
    overview: 'After nine in the evening: darker paper, warmer ink, no red dots.',
    keywords: ['colours', 'evening'],
    takeaways: [],
    body: 'Try it on the reading view first.',
  },
  questions: ['What should change after nine?'],
  flashcards: [],
}

export const memoForOmar: Content = {
  language: 'en',
  transcript: `
Omar, it's me. The samples are on your desk, the blue ones are for the client.
If she asks about the date: the 14th, and not a day earlier. See you on Thursday.`,
  summary: {
    title: 'Samples for the client',
    overview: 'The blue samples go to the client. The date stays the 14th.',
    keywords: ['samples', 'client'],
    takeaways: [],
    body: '- The blue samples are for the client.\n- Delivery on the 14th.',
  },
  questions: ['Which samples are for the client?'],
  flashcards: [],
}

export const whiteboard: Content = {
  language: 'en',
  transcript: `
What slows us down?
Too many places to look things up
Decisions get lost after the call
New people don't know whom to ask
One journal for each project
A name beside every decision
Lunch with someone new, once a week
Try it for a month, then vote`,
  summary: {
    title: 'What slows us down',
    overview: 'Three complaints and three remedies, on trial for a month.',
    keywords: ['workshop', 'team'],
    takeaways: [['One journal', 'Each project writes its decisions into a single place.']],
    body: 'The vote is at the end of the month.',
  },
  questions: ['Which remedies do we try?'],
  flashcards: [],
}

export const interviewGuide: Content = {
  language: 'en',
  transcript: `
Before you begin: ask whether you may record, and say who will hear it.
Opening. Tell me about the last time you had to find something that somebody said.
Where did you look first? What did you do when it wasn't there?
If they mention a tool, ask them to show it. Don't help.
Closing. What would you miss most if it were gone tomorrow?
Afterwards: write down three sentences within ten minutes, before you read any notes.`,
  summary: {
    title: 'Six steps for the second round',
    overview:
      'The guide leads through an interview of half an hour, from the consent to the notes afterwards.',
    keywords: ['interview', 'research'],
    takeaways: [
      ['Ask for the last time', 'People remember events better than habits.'],
      ['Don’t help', 'Watch how they find their way.'],
    ],
    body: '## After the interview\n\nThree sentences within ten minutes.',
  },
  questions: ['How do I open the interview?'],
  flashcards: [['When do you write your three sentences?', 'Within ten minutes.']],
}

/** A recording in which the service doesn't know everybody. */
export const streetSurvey: Content = {
  language: 'en',
  transcript: `
Mira Lindqvist: Excuse me, do you have a minute? We're asking people how they remember what was said in a meeting.
Unknown: A minute, yes. My bus comes at quarter past.
Omar Haddad: When did you last look for something that somebody had told you?
Mira Lindqvist: It can be anything. A recipe counts.
Unknown: Then yesterday. My sister told me how long the rice takes, and I called her again in the evening.
Unknown: I heard that. She calls me twice a day.`,
  summary: {
    title: 'How long does the rice take?',
    overview:
      'Two people at a bus stop tell how they get back at what they were told: by asking again.',
    keywords: ['survey', 'street', 'memory'],
    takeaways: [['People ask again', 'A second call is easier than finding a note.']],
    body: 'Ask ten more people before Friday.',
  },
  questions: ['How do people find what they were told?'],
  flashcards: [],
}
