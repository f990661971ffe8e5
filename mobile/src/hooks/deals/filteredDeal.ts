import { EOfferStatuses, type InstoreRedemptionOffer, type Offer, type TimeInput } from '@corvane/core';
import { fetchTimeDiffInSeconds } from '../time/useCountdownTimer';

type Deal = Pick<Offer, 'isLocked' | 'status' | 'userOfferId' | 'isRedeemableInstoreLocation' | 'isRedeemableOnline'>;
type Circumstances = { code?: InstoreRedemptionOffer | null; isInstoreOn: boolean; now?: TimeInput };

/**
 * True if the customer's lists show this deal. A deal is locked by the code with which the customer redeems it at the
 * counter. It is then only shown while this code is valid. If such codes are off, deals that can't be redeemed online
 * are hidden.
 */
export function filteredDeal(
  { isLocked, status, userOfferId, isRedeemableInstoreLocation, isRedeemableOnline }: Deal,
  { code, isInstoreOn, now = Date.now() }: Circumstances,
): boolean {
  if (status !== EOfferStatuses.ACTIVE) return false;
  if (!isInstoreOn) return !isRedeemableInstoreLocation || !!isRedeemableOnline;
  if (!isLocked) return true;
  return !!code && code.offerCode === userOfferId && fetchTimeDiffInSeconds(code.expirationDateTime, now) >= 1;
}
