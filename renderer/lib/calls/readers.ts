/**
 * Makes of a piece of an answer what its views expect, or throws where nothing can be made of it. The
 * service's answers are read once, here; everywhere else texts are texts and lists are lists.
 */
export type Reader<Value> = (piece: unknown) => Value

/** A text that may be empty. */
export const text: Reader<string> = (piece) => (isText(piece) ? String(piece) : '')

/** A text without which the rest means nothing, such as an id. */
export const neededText: Reader<string> = (piece) => text(piece) || unreadable('text')

/** An id that goes back to the service as it came. */
export const id: Reader<string | number> = (piece) =>
  isText(piece) && piece !== '' ? piece : unreadable('id')

/** Also one of an enumeration. */
export function number<Value extends number>(piece: unknown): Value {
  const value = typeof piece === 'string' ? parseFloat(piece) : piece
  return Number.isFinite(value) ? (value as Value) : unreadable('number')
}

export const flag: Reader<boolean> = (piece) =>
  typeof piece === 'boolean' ? piece : unreadable('flag')

/** How many there are; none where the answer doesn't say. */
export const count: Reader<number> = (piece) => optional(number)(piece) ?? 0

/** What is left out when it's missing or odd. */
export const optional =
  <Value>(read: Reader<Value>): Reader<Value | undefined> =>
  (piece) => {
    try {
      return piece == null ? undefined : read(piece)
    } catch {
      return undefined
    }
  }

/** Entries that can't be read are left out; a missing list is an empty one. */
export const list =
  <Entry>(read: Reader<Entry>): Reader<readonly Entry[]> =>
  (piece) => {
    if (piece == null) return []
    if (!Array.isArray(piece)) return unreadable('list')
    return piece.flatMap((entry: unknown) => {
      try {
        return [read(entry)]
      } catch {
        return []
      }
    })
  }

/** A list that is of no use unless it's whole, such as of prices. */
export const wholeList =
  <Entry>(read: Reader<Entry>): Reader<readonly Entry[]> =>
  (piece) =>
    Array.isArray(piece) && piece.length > 0 ? piece.map(read) : unreadable('list')

/** For what goes back to the service: nothing of it may be lost on the way. */
export const asItCame = <Value>(piece: unknown): Value => piece as Value

/** Reads the fields that are named; all others stay as they came. */
export const record =
  <Value extends object>(fields: { [Field in keyof Value]?: Reader<Value[Field]> }) =>
  (piece: unknown): Value => {
    if (typeof piece !== 'object' || piece === null || Array.isArray(piece)) {
      return unreadable('record')
    }
    const value = { ...piece } as Value
    for (const field in fields) {
      const read = fields[field]
      if (read) value[field] = read(value[field])
    }
    return value
  }

const isText = (piece: unknown): piece is string | number =>
  typeof piece === 'string' || typeof piece === 'number'

function unreadable(kind: string): never {
  throw new TypeError(`The service's answer has no readable ${kind}`)
}
