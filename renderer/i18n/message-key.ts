import type { KitMessages } from 'kivo-components/messages/en.ts'
import type { RequestMessages } from 'kivo-shared/messages/en.ts'
import type en from './messages/en.ts'

/** One language's catalogue. */
export type Messages = Readonly<Record<keyof typeof en, string>>

/** All texts of one language: its catalogue, the kit's and the requests' texts. */
export type AllMessages = Messages & KitMessages & RequestMessages
export type MessageKey = keyof AllMessages
