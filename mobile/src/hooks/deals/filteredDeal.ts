import { EOfferStatuses, type InstoreRedemptionOffer, type Offer, type TimeInput } from '@corvane/core';
import { fetchTimeDiffInSeconds } from '../time/useCountdownTimer';

type Deal = Pick<Offer, 'isLocked' | 'status' | 'userOfferId' | 'isRedeemableInstoreLocation' | 'isRedeemableOnline'>;
type Circumstances = { code?: InstoreRedemptionOffer | null; isInstoreOn: boolean; now?: TimeInput };

/**
 * Returns false if the deal must be hidden:
 *
 * - Deals that aren't active are always hidden.
 * - If `isInstoreOn` is false, deals that can only be redeemed at the counter are hidden.
 * - If `isInstoreOn` is true, a locked deal is only shown while `code`, the customer's code for the counter, is valid.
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
