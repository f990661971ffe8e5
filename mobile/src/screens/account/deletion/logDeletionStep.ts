import { logDeleteAccountEvents } from '../../../analytics/events/account';
import { EDeleteAccountEventNames } from '../../../analytics/vocabulary/eventNames';

/**
 * Reports step 1 (the press on "Delete Account") or 2 (the answer in the dialog) to analytics. Only `Nobix` has these
 * steps. `DeleteAccountWebView` reports the later ones.
 */
export const logDeletionStep = (account_deletion_step: '1' | '2', account_engagement: string) =>
  logDeleteAccountEvents({
    event_name: EDeleteAccountEventNames.ACCOUNT,
    payload: { account_engagement, account_deletion_step },
  });
