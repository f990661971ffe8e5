import { logDeleteAccountEvents } from '../../../analytics/events/account';
import { EDeleteAccountEventNames } from '../../../analytics/vocabulary/eventNames';

/**
 * Logs the press on "Delete Account" (step 1) or the answer in `DeleteAccountModal` (step 2). The web page that deletes
 * the account sends the later steps.
 */
export const logDeletionStep = (account_deletion_step: '1' | '2', account_engagement: string) =>
  logDeleteAccountEvents({
    event_name: EDeleteAccountEventNames.ACCOUNT,
    payload: { account_engagement, account_deletion_step },
  });
