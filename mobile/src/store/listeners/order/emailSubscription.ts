import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX } from '../../../config/features/checkout';
import { select } from '../../select/select';

const canSubscribe = (state: RootState): boolean =>
  isBrandIn(BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX) &&
  select.user.isLoggedIn(state) &&
  !select.user.wantsEmails(state);

/** False if the customer's profile already contains the subscription. */
export function requestsEmailSubscription(state: RootState): boolean {
  const isBoxTicked = !!select.bag.checkout(state).signup;
  // An earlier order requested the subscription, but the profile doesn't show it yet. So request it again.
  const wasRequestedBefore = select.user.isEmailSubscribed(state);
  return canSubscribe(state) && (isBoxTicked || wasRequestedBefore);
}
