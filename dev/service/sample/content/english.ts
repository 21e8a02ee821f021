import type { Content } from './content.ts'

export const productSync: Content = {
  language: 'en',
  transcript: `
Mira Lindqvist: Okay, let's start with the reading view. Where did we land after Thursday?
Omar Haddad: The wide margins tested well. Six of seven people said it felt like a book rather than a form.
Mira Lindqvist: And the seventh?
Omar Haddad: She reads on a train, with the laptop half closed. For her the margins just meant more scrolling.
Priya Raman: So we let the column grow when the window is low. That is a two-line change, I can do it today.
Mira Lindqvist: Good. What about the colours for the speakers?
Priya Raman: Seven pairs, all checked for contrast. The yellow one was too pale, so I made it warmer.
Omar Haddad: I would still like to see it with eight people in a meeting. After seven we start over with the first colour.
Mira Lindqvist: That's fine for now. Nobody can follow eight voices by colour anyway.
Priya Raman: One open question: do we show the time next to every paragraph?
Omar Haddad: In the test people used the times to jump back to a quote. I would keep them, but let people switch them off.
Mira Lindqvist: Then we do that. Omar, you write the text for the switch. Priya, the margins. We look at both on Monday.
Priya Raman: Monday at ten works. I'll bring the eight-person recording from the town hall.
Mira Lindqvist: Perfect. Thank you both, that was quick.`,
  summary: {
    title: 'Reading view: wider margins stay, times become optional',
    overview:
      'The team went through the results of the usability test and settled the last open points of the reading view before Monday’s review.',
    keywords: ['reading view', 'usability test', 'speaker colours', 'margins'],
    takeaways: [
      [
        'Margins adapt',
        'The text column grows in low windows, so that nobody scrolls more than before.',
      ],
      ['Times stay', 'People use them to find quotes. A switch hides them for everyone else.'],
      ['Seven colours are enough', 'From the eighth speaker on the colours repeat.'],
    ],
    body: `## Decisions

- Keep the wide margins; let the column grow when the window is low.
- Show the time beside each paragraph, with a switch to hide it.
- Keep seven speaker colours.

## Next steps

| Who | What | Until |
| --- | --- | --- |
| Priya | Adaptive margins | today |
| Omar | Text for the switch | Monday, 10:00 |
| Everyone | Review with the town hall recording | Monday, 10:00 |`,
  },
  questions: [
    'Which decisions were made about the margins?',
    'What does Omar have to prepare for Monday?',
    'Why do people want to see the times?',
  ],
  flashcards: [
    ['How many test readers liked the wide margins?', 'Six of seven.'],
    ['What happens from the eighth speaker on?', 'The colours start over with the first pair.'],
  ],
}

export const libraryInterview: Content = {
  language: 'en',
  transcript: `
Mira Lindqvist: Thanks for taking the time, Ruth. How long have you been running the library in Halden?
Ruth Aasen: Eleven years in May. Before that I drove the book bus, which I still miss on sunny days.
Mira Lindqvist: And you record the storytellers' evenings yourself?
Ruth Aasen: With my phone on a pile of atlases, yes. The sound is better than you'd think.
Mira Lindqvist: What do you do with the recordings afterwards?
Ruth Aasen: For years, nothing. They sat in a drawer on a memory stick. Last winter a woman asked for the story her grandfather had told here, and it took me four evenings to find it.
Mira Lindqvist: How would it have gone with the text at hand?
Ruth Aasen: I'd have searched for the lighthouse. He always told the one with the lighthouse.
Mira Lindqvist: Is there anything that would keep you from putting them all online?
Ruth Aasen: Permission. Half of them are told by people who have since died. I want to ask the families first, one by one.
Mira Lindqvist: That sounds like a lot of phone calls.
Ruth Aasen: It is. But every one of those calls has ended in another story so far.`,
  summary: {
    title: 'A drawer full of stories',
    overview:
      'Ruth Aasen, head of the library in Halden, records the town’s storytellers. What she misses is a way to find one story among hundreds of hours.',
    keywords: ['library', 'oral history', 'search', 'permission'],
    takeaways: [
      ['Finding is the problem', 'It took four evenings to find one story for a visitor.'],
      ['Families come first', 'She asks for permission before anything is published.'],
    ],
    body: `## In her words

> I'd have searched for the lighthouse. He always told the one with the lighthouse.

## What she needs

1. Text that can be searched, for recordings made with a phone.
2. A note beside each recording: who was asked, and when.
3. A way to share a single story with a family.`,
  },
  questions: ['How does Ruth record the evenings?', 'What keeps her from publishing everything?'],
  flashcards: [['What did the visitor ask for?', 'The story her grandfather had told.']],
}

export const brainLecture: Content = {
  language: 'en',
  transcript: `
Good evening. Tonight is about a question every student asks the night before an exam: why is it all gone again?
The short answer is that reading a page twice feels like learning, and isn't. What you notice the second time is that the page looks familiar. Familiar is not the same as known.
In a classic experiment two groups read the same text. One read it four times. The other read it once and then tried three times to write down what they remembered.
Five minutes later the first group was ahead. A week later the second group remembered half as much again.
So the effort of pulling something out of your memory is what strengthens it. We call this retrieval practice.
The second principle is spacing. An hour today and an hour on Friday beat two hours today, because in between you begin to forget, and the forgetting makes the next retrieval harder and therefore better.
The third is sleep. While you sleep the hippocampus replays the day and hands it to the cortex, piece by piece. Cut the night short and you cut the handover short.
Which leaves the fourth part, interleaving. Mix the kinds of problems you practise. It feels slower. It is slower. And it is what makes you recognise, in the exam, which kind of problem is in front of you.
If you take one sentence home, take this one: close the book and ask yourself what was in it.`,
  summary: {
    title: 'Four habits that make learning last',
    overview:
      'The lecture explains why rereading feels useful and isn’t, and shows four habits that the evidence supports: retrieval, spacing, sleep and interleaving.',
    keywords: ['memory', 'retrieval practice', 'spacing', 'sleep', 'interleaving'],
    takeaways: [
      [
        'Retrieve, don’t reread',
        'Trying to remember strengthens a memory; seeing the page again does not.',
      ],
      ['Leave gaps', 'Some forgetting between two sessions makes the second one more effective.'],
      ['Sleep on it', 'The brain files the day’s learning at night.'],
      ['Mix it up', 'Mixed practice is slower today and better in the exam.'],
    ],
    body: `## The experiment

Two groups read the same text. One reread it three times, the other wrote down what it remembered. After **five minutes** the rereaders were ahead; after **a week** the others remembered half as much again.

## A week of study

- Monday: read, then close the book and write down the main points.
- Wednesday: answer Monday's questions without notes.
- Friday: solve problems of both chapters in mixed order.`,
  },
  questions: [
    'Why does rereading feel like learning?',
    'What is interleaving good for?',
    'Make a study plan for my exam in two weeks',
  ],
  flashcards: [
    ['What is retrieval practice?', 'Strengthening a memory by trying to recall it.'],
    [
      'Why is spacing better than cramming?',
      'Some forgetting in between makes the next recall harder and more effective.',
    ],
    [
      'What happens to memories during sleep?',
      'The hippocampus replays them and hands them to the cortex.',
    ],
    ['What does interleaving train?', 'Recognising which kind of problem is in front of you.'],
  ],
}

export const roadmapReview: Content = {
  language: 'en',
  transcript: `
Helena Costa: Morning, everyone. Can you hear the room in Lisbon?
Mira Lindqvist: Loud and clear. Shall we take the three topics in order?
Helena Costa: Yes. Search first. The new index is live for a tenth of the customers since Tuesday.
Tomasz Nowak: Response times are down from 900 to 210 milliseconds. We had one spike on Wednesday, when the nightly export ran into the morning.
Mira Lindqvist: Is that fixed?
Tomasz Nowak: The export starts two hours earlier now. I'd like to see a full week before we open it to everyone.
Helena Costa: Then the week of the 18th. Second topic, the partner portal. Legal wants two more changes to the contract.
Mira Lindqvist: Do they block the pilot?
Helena Costa: No. The pilot runs under the old contract with the four partners we know.
Tomasz Nowak: Third topic is short: we don't have anyone for the mobile release in the second half of the month.
Mira Lindqvist: I can ask the studio. Until Thursday?
Tomasz Nowak: Thursday is fine.`,
  summary: {
    title: 'Search opens to everyone in the week of the 18th',
    overview:
      'Stockholm and Lisbon reviewed search, the partner portal and the mobile release. Two topics are on track, one needs people.',
    keywords: ['roadmap', 'search', 'partner portal', 'mobile release'],
    takeaways: [
      ['Search is four times faster', 'From 900 to 210 milliseconds for a tenth of the customers.'],
      ['The pilot isn’t blocked', 'Four partners start under the old contract.'],
      ['People missing', 'Mira asks the studio for help with the mobile release until Thursday.'],
    ],
    body: `## Action items

- [ ] Tomasz: watch the nightly export for a full week
- [ ] Helena: send the two contract changes to the partners
- [ ] Mira: find someone for the mobile release until Thursday`,
  },
  questions: ['When does the new search open to everyone?', 'Which risks were mentioned?'],
  flashcards: [],
}

export const onboardingHandbook: Content = {
  language: 'en',
  transcript: `
Welcome to Studio Nord. This handbook covers your first thirty days. You don't have to read it in one go.
Your first week. On Monday somebody from your team meets you at the door at half past nine. You get your laptop, your key and a map of the good lunch places.
Please don't plan any work of your own before Wednesday. Listen in on two customer calls and write down what surprised you.
How we meet. Meetings have a question in their title. When the question is answered, the meeting is over, even if it is after four minutes.
How we write things down. Decisions go into the project's journal on the same day: what we decided, why, and who was there.
Holidays and sick days. You have thirty days of holiday. When you are ill, a short message to your team is enough.
When something is unclear, ask. The answer then goes into this handbook.`,
  summary: {
    title: 'Your first thirty days at Studio Nord',
    overview:
      'The handbook tells new colleagues what to expect in their first month: little work at first, a lot of listening, and a few firm habits.',
    keywords: ['onboarding', 'first week', 'meetings', 'decisions'],
    takeaways: [
      ['Listen first', 'No work of your own before Wednesday, but two customer calls.'],
      ['Meetings answer a question', 'It stands in the title, and the answer ends the meeting.'],
      ['Write decisions down', 'On the same day, with the reason.'],
    ],
    body: `## Before your first day

Nothing. We have prepared everything.

## In your first month

1. Week one: meet people, listen in on calls.
2. Week two: a small task with a partner.
3. Weeks three and four: your first own topic.`,
  },
  questions: ['How many days of holiday do I have?', 'What happens in my first week?'],
  flashcards: [['What stands in the title of a meeting?', 'The question that it answers.']],
}
