import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX } from '../../../config/features/checkout';
import { select } from '../../select/select';

const canSubscribe = (state: RootState): boolean =>
  isBrandIn(BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX) &&
  select.user.isLoggedIn(state) &&
  !select.user.wantsEmails(state);

/** The checkout offers its box only once, so the wish is repeated until the profile has shown it. */
export const wantsMarketingEmails = (state: RootState) =>
  canSubscribe(state) && (!!select.bag.checkout(state).signup || select.user.isEmailSubscribed(state));
