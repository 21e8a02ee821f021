/** Every user has one sample note, whose id is the user's own; its speakers can't be changed. */
export function isSampleNote(noteId: string, userId: string): boolean {
  return userId !== '' && noteId === userId
}
