import { EOfferStatuses, type InstoreRedemptionOffer, type Offer, type TimeInput } from '@corvane/core';
import { fetchTimeDiffInSeconds } from '../time/useCountdownTimer';

type Deal = Pick<Offer, 'isLocked' | 'status' | 'userOfferId' | 'isRedeemableInstoreLocation' | 'isRedeemableOnline'>;
type Circumstances = { code?: InstoreRedemptionOffer | null; isInstoreOn: boolean; now?: TimeInput };

/** Despite the name, a filter: true if lists of deals may show this deal. */
export function filteredDeal(
  { isLocked, status, userOfferId, isRedeemableInstoreLocation, isRedeemableOnline }: Deal,
  { code, isInstoreOn, now = Date.now() }: Circumstances,
): boolean {
  if (status !== EOfferStatuses.ACTIVE) return false;
  // The app gives out no codes for the cashier now, so hide deals that need such a code.
  if (!isInstoreOn) return !isRedeemableInstoreLocation || !!isRedeemableOnline;
  // A deal is locked when the customer gets a code for the cashier. Show a locked deal only while its code is valid.
  if (!isLocked) return true;
  return !!code && code.offerCode === userOfferId && fetchTimeDiffInSeconds(code.expirationDateTime, now) >= 1;
}
