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
  // If the customer subscribed with an earlier order (`isEmailSubscribed`), send the subscription again. The profile
  // doesn't contain it yet, so it may have been lost.
  canSubscribe(state) && (!!select.bag.checkout(state).signup || select.user.isEmailSubscribed(state));
