/** What was given as an address, up to its query or fragment, where secrets stand. */
export const withoutQuery = (address: string): string => address.trim().split(/[\s?#]/, 1)[0] ?? ''

/** A text in which every address, full or of this site, loses its query and fragment. */
export const withoutQueries = (text: string): string =>
  // From a mark it looks back for the address, no further than to the mark before: a pattern that
  // begins at the address would read an endless word anew from each of its letters.
  text.replace(/[?#](?<=\/[^\s?#"']*.)[^\s"']*/g, '')
