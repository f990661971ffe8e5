import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX } from '../../../config/features/checkout';
import { select } from '../../select/select';

const canSubscribe = (state: RootState): boolean =>
  isBrandIn(BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX) &&
  select.user.isLoggedIn(state) &&
  !select.user.wantsEmails(state);

/** True if the order must subscribe the customer to marketing e-mails. */
export const wantsMarketingEmails = (state: RootState) =>
  // After an order has subscribed the customer, later orders repeat this until the profile contains the subscription
  // (`isEmailSubscribed`).
  canSubscribe(state) && (!!select.bag.checkout(state).signup || select.user.isEmailSubscribed(state));
