import type { Offer } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { MONTH_WITH_DAY } from '../../config/constants/dateFormats';
import { DEFAULT_TIMEZONE } from '../../config/constants/time';
import { BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS } from '../../config/features/offers';
import { t } from '../../locales/t';
import { format } from '../time/formatInZone';

/**
 * "Expires 07/04", or "" for an offer without an end. It is the same day on every phone: the one that the back end names
 * for display, or else the one at the brand's home.
 */
export function getExpiryText({
  endDateTime,
  displayExpirationDate,
}: Pick<Offer, 'endDateTime' | 'displayExpirationDate'>) {
  const givenDay = isBrandIn(BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS) && displayExpirationDate?.replace(/\/\d{4}$/, '');
  const day = givenDay || format(endDateTime, MONTH_WITH_DAY, DEFAULT_TIMEZONE);
  return day ? `${t('common.expires')} ${day}` : '';
}

/** Where alone an offer can be redeemed, or "". With in-store redemption on, the buttons say that instead. */
export function getOfferBadge(
  offer: Pick<Offer, 'isRedeemableOnlineOnly' | 'isRedeemableInStoreOnly'>,
  isInstoreRedemptionOn: boolean,
): string {
  if (isInstoreRedemptionOn) return '';
  if (offer.isRedeemableOnlineOnly) return t('dealDetails.badges.onlineOnly');
  return offer.isRedeemableInStoreOnly ? t('dealDetails.badges.inStoreOnly') : '';
}
