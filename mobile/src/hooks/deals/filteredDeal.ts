import { EOfferStatuses, type InstoreRedemptionOffer, type TimeInput } from '@corvane/core';
import { fetchTimeDiffInSeconds } from '../time/useCountdownTimer';

/** Whether a deal is shown. One that an in-store code has locked stays only while that code runs. */
export function filteredDeal(
  code: InstoreRedemptionOffer | null | undefined,
  isLocked: boolean | undefined,
  status: string | undefined,
  userOfferId: string | undefined,
  isInstoreRedemptionOn: boolean,
  isRedeemableInstoreLocation?: boolean,
  isRedeemableOnline?: boolean,
  now: TimeInput = Date.now(),
): boolean {
  if (status !== EOfferStatuses.ACTIVE) return false;
  if (!isInstoreRedemptionOn) return !isRedeemableInstoreLocation || !!isRedeemableOnline;
  if (!isLocked) return true;
  return !!code && code.offerCode === userOfferId && fetchTimeDiffInSeconds(code.expirationDateTime, now) >= 1;
}
