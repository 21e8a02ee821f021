import { toast } from 'kivo-components/toast.tsx'
import { describeError } from 'kivo-shared/describe-error.ts'
import { RegenerateNoteRCode } from 'kivo-shared/result-codes.ts'
import { translate } from '../../i18n/translate.ts'
import { isRefusal } from '../../lib/requests/errors.ts'
import { regenerateNote } from '../../note/actions.ts'

/** Makes transcript and summary anew; answers whether the service has begun. */
export async function regenerateAll(noteId: string, language: string): Promise<boolean> {
  try {
    await regenerateNote(noteId, language)
    return true
  } catch (error) {
    console.error('[regenerate] The note could not be made anew:', describeError(error))
    // The way to a plan is open already.
    if (isRefusal(error) && error.paywallGated) return false
    const isOutOfCredit = isRefusal(error, RegenerateNoteRCode.BalanceInsufficient)
    toast.error(
      translate(
        isOutOfCredit
          ? 'kivo_dashboard_0_1_0_insufficient_credits'
          : 'kivo_dashboard_0_1_0_regenerate_dialog_failed',
      ),
    )
    return false
  }
}
