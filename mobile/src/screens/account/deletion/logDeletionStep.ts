import { logDeleteAccountEvents } from '../../../analytics/events/account';
import { EDeleteAccountEventNames } from '../../../analytics/vocabulary/eventNames';

/** Reports one of the first two steps of a deletion to analytics. The web page reports the later ones. */
export const logDeletionStep = (account_deletion_step: '1' | '2', account_engagement: string) =>
  logDeleteAccountEvents({
    event_name: EDeleteAccountEventNames.ACCOUNT,
    payload: { account_engagement, account_deletion_step },
  });
