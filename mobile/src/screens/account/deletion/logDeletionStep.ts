import { logDeleteAccountEvents } from '../../../analytics/events/account';
import { EDeleteAccountEventNames } from '../../../analytics/vocabulary/eventNames';

/** 1: the press on "Delete Account". 2: the answer in `DeleteAccountModal`. The web page sends the later steps. */
export const logDeletionStep = (account_deletion_step: '1' | '2', account_engagement: string) =>
  logDeleteAccountEvents({
    event_name: EDeleteAccountEventNames.ACCOUNT,
    payload: { account_engagement, account_deletion_step },
  });
