import type { Hono } from 'hono'
import { html } from 'hono/html'
import {
  AudioStatus,
  DocumentStatus,
  MeetingStatus,
  TaskType,
  YouTubeStatus,
} from 'kivo-shared/note-enums.ts'
import type { Accounts } from './accounts.ts'
import { CUT_OFF, NO_ANSWER } from './control.ts'
import type { Note } from './library-state.ts'
import { page } from './pages.ts'
import type { Steering } from './steering.ts'

type Fields = Readonly<Record<string, string>>

interface Desk {
  steering: Steering
  accounts: Accounts
  /** The paths of all calls. */
  paths: () => readonly string[]
}

const NOTES_SHOWN = 30
const LATE_MS = 5000

const states: Readonly<Record<TaskType, Readonly<Record<string, number>>>> = {
  [TaskType.Audio]: AudioStatus,
  [TaskType.Image]: AudioStatus,
  [TaskType.Document]: DocumentStatus,
  [TaskType.YouTube]: YouTubeStatus,
  [TaskType.Meeting]: MeetingStatus,
}

/** What may happen to the next calls of a path; any other entry is a result code. */
const fates = {
  'HTTP 500': 500,
  'no answer': NO_ANSWER,
  'breaks off half-way': CUT_OFF,
  '5 s late': 'late',
} as const

const releases = {
  'a new version': {},
  'a version that must be installed': { minimalBuildNumber: 99 },
  'a version that takes 20 s to download': { downloadSeconds: 20 },
  'a version whose download fails': { sha512: 'wrong' },
}

const answers = {
  late: 'waits 5 s, then answers',
  broken: 'breaks off after some words',
  refused: 'asks for a plan',
}

const noteActs = {
  state: 'Set',
  next: 'Next step',
  rename: 'Rename on phone',
  trash: 'Trash on phone',
}

/** The page on which a developer steers the service by hand, as journeys do in code. */
export function addDesk(app: Hono, { steering, accounts, paths }: Desk) {
  const acts: Record<string, (fields: Fields) => unknown> = {
    call({ path = '', fate = '', times }) {
      const count = Number(times)
      const status = fates[fate as keyof typeof fates]
      if (status === 'late') steering.delay(path, LATE_MS, count)
      else if (status === undefined) steering.answer(path, { rCode: Number(fate) }, count)
      else steering.fail(path, count, status)
    },
    reset: () => steering.reset(),
    next: ({ noteId = '', who }) => steering.advance(noteId, 1, who),
    state: ({ noteId = '', status, who }) => steering.putInState(noteId, Number(status), who),
    rename({ noteId, who }) {
      const noteName = `Renamed on the phone at ${new Date().toLocaleTimeString('en')}`
      steering.fromOtherDevice('/api/note/rename', { noteId, noteName }, who)
    },
    trash: ({ noteId, who }) => steering.fromOtherDevice('/api/trash/moveNote', { noteId }, who),
    coach: ({ answer }) => prepare(answer as keyof typeof answers),
    update({ release = '' }) {
      const more = releases[release as keyof typeof releases]
      steering.offerUpdate(more && { version: '1.1.0', buildNumber: 5, ...more })
    },
    payments: () => steering.confirmPayments(),
  }

  function prepare(kind: keyof typeof answers) {
    const answer = steering.prepareAnswer()
    if (kind === 'refused') return answer.refuse(420)
    if (kind === 'broken') {
      answer.say('As far as I can see, the')
      return answer.breakOff()
    }
    setTimeout(() => {
      answer.say('That took a while, but here it is.')
      answer.propose('Why did it take so long?')
      answer.end()
    }, LATE_MS)
  }

  app.post('/desk', async (c) => {
    const fields = (await c.req.parseBody()) as Fields
    acts[fields.act ?? '']?.(fields)
    return c.redirect(c.req.url, 303)
  })

  app.get('/desk', (c) => {
    const who = c.req.query('who') ?? accounts.people[0]?.user.userId ?? ''
    const notes = accounts.find(who)?.library.notes.slice(0, NOTES_SHOWN) ?? []
    return c.html(
      page(
        'The service’s desk',
        'What you do here, the service does to every Kivo that talks to it.',
        html`
          <h2>Calls</h2>
          ${form(
            'call',
            html`<input name="path" list="paths" placeholder="/api/note/list" required />
              <datalist id="paths">
                ${paths().map((path) => html`<option>${path}</option>`)}
              </datalist>
              <input name="fate" list="fates" placeholder="HTTP 500, or a result code" required />
              <datalist id="fates">
                ${Object.keys(fates).map((fate) => html`<option>${fate}</option>`)}
              </datalist>
              <input name="times" type="number" value="1" min="1" title="How many times" />
              <button>Next time</button>`,
          )}
          ${form('reset', html`<button class="quiet">Answer everything as ever</button>`)}
          <h2>Coach, updates, payments</h2>
          ${form('coach', html`${choice('answer', answers)}<button>Next answer</button>`)}
          ${form(
            'update',
            html`${choice('release', { '': 'the running version', ...namesOf(releases) })}
              <button>Offer</button>`,
          )}
          ${form('payments', html`<button class="quiet">Confirm payments that wait</button>`)}
          <h2>Notes</h2>
          <form class="row">
            <select name="who" onchange="this.form.submit()">
              ${accounts.people.map(
                ({ user }) =>
                  html`<option value="${user.userId}" ${user.userId === who ? 'selected' : ''}>
                    ${user.name}
                  </option>`,
              )}
            </select>
          </form>
          ${notes.map(noteRow)}
        `,
        'wide',
      ),
    )

    function noteRow({ noteId, name, taskType, status }: Note) {
      const named = Object.fromEntries(
        Object.entries(states[taskType]).map(([state, value]) => [value, state]),
      )
      const hidden = html`<input type="hidden" name="noteId" value="${noteId}" />
        <input type="hidden" name="who" value="${who}" />`
      return html`<form method="post" class="row">
        ${hidden}<span class="name">${name}</span> ${choice('status', named, String(status))}
        ${Object.entries(noteActs).map(
          ([act, label]) => html`<button class="quiet" name="act" value="${act}">${label}</button>`,
        )}
      </form>`
    }
  })
}

type Markup = ReturnType<typeof html>

function form(act: string, content: Markup): Markup {
  return html`<form method="post" class="row">
    <input type="hidden" name="act" value="${act}" />
    ${content}
  </form>`
}

function choice(name: string, options: Readonly<Record<string, string>>, chosen = ''): Markup {
  return html`<select name="${name}">
    ${Object.entries(options).map(
      ([value, label]) =>
        html`<option value="${value}" ${value === chosen ? 'selected' : ''}>${label}</option>`,
    )}
  </select>`
}

function namesOf(options: object): Record<string, string> {
  return Object.fromEntries(Object.keys(options).map((name) => [name, name]))
}
