import type { AddressInfo } from 'node:net'
import { type ServerType, serve } from '@hono/node-server'
import { type Account, createAccounts } from './accounts.ts'
import { addAccountCalls } from './account.ts'
import { addBucketUpload } from './bucket.ts'
import { createCalls } from './calls.ts'
import { addCoachCalls, type CoachAnswer } from './coach.ts'
import { addCollection, type CollectedEvent, type CrashReportItem } from './collection.ts'
import { addConfigCalls } from './config.ts'
import { type ControlDoor, createControl } from './control.ts'
import { addExportCalls } from './sharing.ts'
import { addLibraryCalls } from './library.ts'
import type { Note } from './library-state.ts'
import { addMeetingCalls } from './meetings.ts'
import { addNoteToolCalls } from './note-tools.ts'
import { addNoteCalls } from './note.ts'
import { createNotify } from './notices.ts'
import { addPlanCalls } from './billing.ts'
import { createProcessing } from './processing.ts'
import { addRealtime } from './realtime.ts'
import { closedAccounts, samplePeople } from './sample/people.ts'
import { createRecordingServer, type Schedule } from './recording.ts'
import { addSearchCall } from './search.ts'
import { defaultSettings, type Settings } from './settings.ts'
import { addSharingCalls } from './collected.ts'
import { addSignInCalls } from './sign-in.ts'
import { createSite } from './site.ts'
import { addSpeakerCalls } from './speakers.ts'
import { addStorage } from './storage.ts'
import { addTeamCalls } from './team.ts'
import { addTrashCalls } from './trash.ts'
import { addUpdateFeed, type Release } from './updates.ts'
import { addMultipartUpload } from './uploads.ts'

export const DEFAULT_API_PORT = 9001
export const DEFAULT_SITE_PORT = 3000

export interface ServiceOptions {
  /** 0 takes a free port. */
  apiPort: number
  sitePort: number
  /** How long each step takes in which a note is made; 5 s unless told. */
  processingMs?: number
  /** Hears in plain words what happens; silent unless given. */
  log?: (line: string) => void
}

export interface Service extends ControlDoor {
  apiPort: number
  sitePort: number
  apiUrl: string
  siteUrl: string

  /** Behaviour events and crash reports, as they arrived. */
  events: CollectedEvent[]
  crashReports: CrashReportItem[]

  /** Signs someone in (Mira unless told) and gives the token, without any page. */
  signIn(userIdOrEmail?: string): string
  /** Does what a person does on the login page at this address; gives the `kivo` link back to Kivo. */
  completeSignIn(loginUrl: string, userIdOrEmail?: string): string
  /** The sign-in that this login page belongs to can't be completed any more. */
  expireSignIn(loginUrl: string): void
  /** The token's next call gets a 401, with the mark of a sign-in elsewhere when "kicked". */
  endSession(token: string, how?: 'signed out' | 'kicked'): void
  /** How the service behaves; a change counts from then on. */
  settings: Settings
  /** A note as the service keeps it, by its name or id: to read, and to change without any notice. */
  note(nameOrId: string, userIdOrEmail?: string): Note
  /** Takes a note, or its meeting's bot, so many steps on at once; without a number, to its end. */
  advance(nameOrId: string, steps?: number, userIdOrEmail?: string): void
  /** Puts a note into a state of its kind, where it stays. */
  putInState(nameOrId: string, status: number, userIdOrEmail?: string): void
  /** The coach's next answer comes from the caller, piece by piece. */
  prepareAnswer(): CoachAnswer
  /** Does what another device of the person asks for: the call's path and fields as in a request. */
  fromOtherDevice(path: string, fields?: object, userIdOrEmail?: string): unknown

  /** Sends a notice to the person's devices, once one of them listens. `data` travels as JSON text. */
  push(event: string, data: unknown, userIdOrEmail?: string): Promise<void>
  /** Breaks the connections of live recordings off, as a lost network does. */
  interruptRecordings(): void
  /** Lets a schedule decide what happens to each event of live recordings. */
  steerRecordings(schedule: Schedule): void
  /** The bytes that have arrived of a live recording. */
  recordedSound(taskId: string): Buffer
  /** Confirms all payments that the service hasn't learnt of yet. */
  confirmPayments(): void
  /** The update feed names this release from now on; without one, the running version. */
  offerUpdate(release?: Release): void

  close(): Promise<void>
}

/** The online service and its web site, played on this machine with sample accounts in memory. */
export async function startService(options: ServiceOptions): Promise<Service> {
  const log = options.log ?? (() => {})
  const control = createControl(log)
  const accounts = createAccounts(samplePeople(), closedAccounts)
  let { apiPort, sitePort } = options

  // A client that knows the API by another port than its own has both ports mapped to the built-in ones.
  const calls = createCalls(control, accounts, (apiOrigin) => {
    const isMapped = Number(new URL(apiOrigin).port) !== apiPort
    return `http://127.0.0.1:${isMapped ? DEFAULT_SITE_PORT : sitePort}`
  })
  const signIn = addSignInCalls(calls, accounts)
  const updates = addUpdateFeed(calls)
  const { events, crashReports } = addCollection(calls, control.complain)
  const realtime = addRealtime(calls, control.complain)
  const settings = { ...defaultSettings }
  settings.stepMs = options.processingMs ?? settings.stepMs
  const notify = createNotify(realtime, settings)
  const processing = createProcessing(notify, settings)
  addAccountCalls(calls, accounts)
  addConfigCalls(calls)
  const orders = addPlanCalls(calls, settings)
  addTeamCalls(calls, accounts)
  addLibraryCalls(calls, notify, processing)
  addTrashCalls(calls, notify)
  addSearchCall(calls)
  addSharingCalls(calls, accounts)
  const storage = addStorage(calls, accounts)
  addMultipartUpload(calls, storage)
  addBucketUpload(calls, storage)
  const bot = addMeetingCalls(calls, processing)
  addNoteCalls(calls, { notify, processing, storage, bot })
  addNoteToolCalls(calls, processing)
  addSpeakerCalls(calls)
  const coach = addCoachCalls(calls)
  addExportCalls(calls, storage, settings)
  const recording = createRecordingServer({ accounts, control, processing, storage })

  const api = await listen(calls.app, options.apiPort)
  const site = await listen(createSite({ accounts, signIn, orders, storage }), sitePort).catch(
    async (error) => {
      await stop(api)
      throw error
    },
  )
  realtime.serveOn(api)
  recording.serveOn(api)
  apiPort = portOf(api)
  sitePort = portOf(site)

  function personOf(userIdOrEmail = 'mira@studionord.example') {
    const account = accounts.find(userIdOrEmail)
    if (!account) throw new Error(`The service knows nobody called "${userIdOrEmail}"`)
    return account
  }

  function noteOf(account: Account, nameOrId: string) {
    processing.resume(account)
    const note = account.library.notes.find(({ name, noteId }) => [name, noteId].includes(nameOrId))
    if (!note) throw new Error(`${account.user.name} has no note "${nameOrId}"`)
    return note
  }

  return {
    ...control.door,
    apiPort,
    sitePort,
    apiUrl: `http://127.0.0.1:${apiPort}`,
    siteUrl: `http://127.0.0.1:${sitePort}`,

    events,
    crashReports,

    signIn: (who) => accounts.signIn(personOf(who)),
    completeSignIn: (loginUrl, who) => signIn.complete(flowIdOf(loginUrl), personOf(who)),
    expireSignIn: (loginUrl) => signIn.expire(flowIdOf(loginUrl)),
    endSession: (token, how = 'signed out') => accounts.endSession(token, how),
    settings,
    note: (nameOrId, who) => noteOf(personOf(who), nameOrId),
    advance(nameOrId, steps = Infinity, who) {
      const note = noteOf(personOf(who), nameOrId)
      for (let left = steps; left > 0 && processing.advance(note); left -= 1);
    },
    putInState(nameOrId, status, who) {
      const account = personOf(who)
      processing.hold(account, noteOf(account, nameOrId), status)
    },
    prepareAnswer: () => coach.prepareAnswer(),
    fromOtherDevice(path, fields, who) {
      const apiOrigin = `http://127.0.0.1:${apiPort}`
      return calls.callFrom({ account: personOf(who), deviceId: 'phone', apiOrigin }, path, fields)
    },
    push: (event, data, who) => realtime.push(personOf(who), event, data),
    interruptRecordings: () => recording.interrupt(),
    steerRecordings: (schedule) => recording.steer(schedule),
    recordedSound: (taskId) => recording.soundOf(taskId),
    confirmPayments: () => orders.confirm(),
    offerUpdate: (release) => updates.offer(release),

    async close() {
      control.close()
      processing.close()
      orders.close()
      realtime.close()
      recording.close()
      await Promise.all([api, site].map(stop))
    },
  }
}

function flowIdOf(loginUrl: string): string {
  return new URL(loginUrl).searchParams.get('flowId') ?? ''
}

function listen(app: { fetch: Parameters<typeof serve>[0]['fetch'] }, port: number) {
  return new Promise<ServerType>((resolve, reject) => {
    const server = serve({ fetch: app.fetch, port, hostname: '127.0.0.1' }, () => resolve(server))
    server.once('error', reject)
  })
}

function portOf(server: ServerType): number {
  return (server.address() as AddressInfo).port
}

function stop(server: ServerType): Promise<void> {
  return new Promise((resolve) => {
    server.close(() => resolve())
    if ('closeAllConnections' in server) server.closeAllConnections()
  })
}
