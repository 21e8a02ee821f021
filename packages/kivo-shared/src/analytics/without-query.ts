/** An address, or what was typed as one, up to its query or fragment, where secrets stand. */
export const withoutQuery = (address: string): string => address.trim().split(/[\s?#]/, 1)[0] ?? ''
