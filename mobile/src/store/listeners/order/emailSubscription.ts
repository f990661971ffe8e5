import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX } from '../../../config/features/checkout';
import { select } from '../../select/select';

const canSubscribe = (state: RootState): boolean =>
  isBrandIn(BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX) &&
  select.user.isLoggedIn(state) &&
  !select.user.wantsEmails(state);

/**
 * True if the order request must subscribe the customer to marketing e-mails. False if their profile already contains
 * the subscription.
 */
export const requestsEmailSubscription = (state: RootState) =>
  // If an earlier order requested the subscription (`isEmailSubscribed`), request it again until the profile shows it.
  // The back end may have lost the first request.
  canSubscribe(state) && (!!select.bag.checkout(state).signup || select.user.isEmailSubscribed(state));
