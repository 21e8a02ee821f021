/** What was given as an address, up to its query or fragment, where secrets stand. */
export const withoutQuery = (address: string): string => address.trim().split(/[\s?#]/, 1)[0] ?? ''

/** A text in which every address, full or of this site, loses its query and fragment. */
export const withoutQueries = (text: string): string =>
  text.replace(/((?:\w+:\/)?\/[^\s?#"']*)[?#][^\s"']*/g, '$1')
