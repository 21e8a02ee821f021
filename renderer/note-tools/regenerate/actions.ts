import { tellFailure } from '../../lib/tell-failure.ts'
import { refreshNote, regenerateNote, regenerationFailures } from '../../note/actions.ts'

/** Makes transcript and summary anew; answers whether the service has begun. */
export async function regenerateAll(noteId: string, language: string): Promise<boolean> {
  try {
    await regenerateNote(noteId, language)
    return true
  } catch (error) {
    return tellFailure(
      error,
      '[regenerate] The note could not be made anew',
      regenerationFailures,
      () => void refreshNote(noteId, 'change'),
    )
  }
}
