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
  // `isEmailSubscribed` means that an earlier order has subscribed the customer. Until the profile confirms this,
  // subscribe the customer again.
  canSubscribe(state) && (!!select.bag.checkout(state).signup || select.user.isEmailSubscribed(state));
