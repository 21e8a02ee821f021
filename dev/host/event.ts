/** An event as Electron hands it to listeners: they may prevent what would come next. */
export function createEvent<T extends object>(fields?: T) {
  const event = {
    defaultPrevented: false,
    preventDefault() {
      event.defaultPrevented = true
    },
    ...(fields as T),
  }
  return event
}
