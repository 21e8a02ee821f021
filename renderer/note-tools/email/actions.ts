import { toast } from 'kivo-components/toast.tsx'
import type { ShareEmailsRequest } from 'kivo-shared/api/sharing.ts'
import { describeError } from 'kivo-shared/describe-error.ts'
import { ShareEmailsRCode } from 'kivo-shared/result-codes.ts'
import { translate } from '../../i18n/translate.ts'
import * as calls from '../../lib/calls/sharing.ts'
import { BusinessError } from '../../lib/requests/errors.ts'

/** Mails the note; false when it failed, which the user has been told. */
export async function shareEmails(request: ShareEmailsRequest): Promise<boolean> {
  try {
    await calls.shareEmails(request)
    toast.success(translate('kivo_common_email_sent_success_toast'))
    return true
  } catch (error) {
    console.error('[email] The note could not be mailed:', describeError(error))
    if (error instanceof BusinessError && error.paywallGated) return false
    const isUsedUp =
      error instanceof BusinessError && error.rCode === ShareEmailsRCode.DailyLimitExceeded
    toast.error(
      translate(
        isUsedUp
          ? 'kivo_dashboard_0_1_0_email_share_daily_limit'
          : 'kivo_dashboard_0_1_0_email_share_send_failed',
      ),
    )
    return false
  }
}
