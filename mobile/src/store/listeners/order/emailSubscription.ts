import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX } from '../../../config/features/checkout';
import { select } from '../../select/select';

const canSubscribe = (state: RootState): boolean =>
  isBrandIn(BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX) &&
  select.user.isLoggedIn(state) &&
  !select.user.wantsEmails(state);

/**
 * True if the order should subscribe the customer to marketing e-mails. Checkout shows the checkbox only once, so later
 * orders repeat the request until the profile contains the subscription.
 */
export const wantsMarketingEmails = (state: RootState) =>
  canSubscribe(state) && (!!select.bag.checkout(state).signup || select.user.isEmailSubscribed(state));
