import type { PlainTextValue } from 'kivo-components/host-contexts.tsx'
import type { MessageKey } from './message-key.ts'

export type Translator = (key: MessageKey, ...values: PlainTextValue[]) => string

let translator: Translator | undefined
const warned = new Set<MessageKey>()

/** Gives code outside of views the texts of the current language. */
export function setTranslator(next: Translator) {
  translator = next
}

/** A text for code outside of views; views ask `useIntl`. */
export const translate: Translator = (key, ...values) => {
  if (translator) return translator(key, ...values)

  if (!warned.has(key)) {
    warned.add(key)
    console.warn(`[i18n] "${key}" was asked for before the texts were ready.`)
  }
  return key
}
