import type { Offer } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { MONTH_WITH_DAY } from '../../config/constants/dateFormats';
import { DEFAULT_TIMEZONE } from '../../config/constants/time';
import { BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS } from '../../config/features/offers';
import { t } from '../../locales/t';
import { format } from '../time/formatInZone';

/**
 * Returns "Expires 07/04", or an empty string for an offer without an end. The day doesn't depend on the phone's time
 * zone. It is the back end's `displayExpirationDate` for some brands, and otherwise the end in `DEFAULT_TIMEZONE`.
 */
export function getExpiryText({
  endDateTime,
  displayExpirationDate,
}: Pick<Offer, 'endDateTime' | 'displayExpirationDate'>) {
  const givenDay = isBrandIn(BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS) && displayExpirationDate?.replace(/\/\d{4}$/, '');
  const day = givenDay || format(endDateTime, MONTH_WITH_DAY, DEFAULT_TIMEZONE);
  return day ? `${t('common.expires')} ${day}` : '';
}

/**
 * Returns the text of a badge if the offer can be redeemed only online or only in stores, and otherwise an empty
 * string. If in-store redemption is on, there is no badge, because the deal's buttons say the same.
 */
export function getOfferBadge(
  offer: Pick<Offer, 'isRedeemableOnlineOnly' | 'isRedeemableInStoreOnly'>,
  isInstoreRedemptionOn: boolean,
): string {
  if (isInstoreRedemptionOn) return '';
  if (offer.isRedeemableOnlineOnly) return t('dealDetails.badges.onlineOnly');
  return offer.isRedeemableInStoreOnly ? t('dealDetails.badges.inStoreOnly') : '';
}
