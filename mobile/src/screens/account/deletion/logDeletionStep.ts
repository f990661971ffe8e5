import { logDeleteAccountEvents } from '../../../analytics/events/account';
import { EDeleteAccountEventNames } from '../../../analytics/vocabulary/eventNames';

/** The app reports the first two steps of a deletion; the hosted page reports the later ones. */
export const logDeletionStep = (account_deletion_step: '1' | '2', account_engagement: string) =>
  logDeleteAccountEvents({
    event_name: EDeleteAccountEventNames.ACCOUNT,
    payload: { account_engagement, account_deletion_step },
  });
