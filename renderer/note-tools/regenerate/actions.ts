import { RegenerateNoteRCode } from 'kivo-shared/result-codes.ts'
import { tellFailure } from '../../lib/tell-failure.ts'
import { refreshNote, regenerateNote } from '../../note/actions.ts'

/** Makes transcript and summary anew; answers whether the service has begun. */
export async function regenerateAll(noteId: string, language: string): Promise<boolean> {
  try {
    await regenerateNote(noteId, language)
    return true
  } catch (error) {
    const words = {
      failed: 'kivo_dashboard_0_1_0_regenerate_dialog_failed',
      [RegenerateNoteRCode.BalanceInsufficient]: 'kivo_dashboard_0_1_0_insufficient_credits',
    } as const
    return tellFailure(
      error,
      '[regenerate] The note could not be made anew',
      words,
      () => void refreshNote(noteId, 'change'),
    )
  }
}
