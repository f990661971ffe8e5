import { EPromotionsOptions, type RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX } from '../../../config/features/checkout';
import { select } from '../../select/select';

function canSubscribe(state: RootState): boolean {
  const channels = select.user.userDetails(state).preferences?.marketing ?? [];
  return (
    isBrandIn(BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX) &&
    select.user.isLoggedIn(state) &&
    !channels.some(({ type }) => type === EPromotionsOptions.EMAIL)
  );
}

/** The checkout offers its box only once, so the wish is repeated until the profile has shown it. */
export const wantsMarketingEmails = (state: RootState) =>
  canSubscribe(state) && (!!select.bag.checkout(state).signup || select.user.isEmailSubscribed(state));
