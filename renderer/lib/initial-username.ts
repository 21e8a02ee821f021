/** The letter that stands for a user or speaker without a picture. */
export function getInitialUsername(username: string | null | undefined): string {
  const [first = ''] = username ?? ''
  return first.toUpperCase()
}
