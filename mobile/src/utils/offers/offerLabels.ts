import { endDayOf, type Offer } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { MONTH_WITH_DAY } from '../../config/constants/dateFormats';
import { BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS } from '../../config/features/offers';
import { t } from '../../locales/t';
import { format } from '../time/formatInZone';

/** Returns "Expires 07/04", or an empty string for an offer without an end. */
export function getExpiryText({
  endDateTime,
  displayExpirationDate,
}: Pick<Offer, 'endDateTime' | 'displayExpirationDate'>) {
  const givenDay = isBrandIn(BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS) && displayExpirationDate?.replace(/\/\d{4}$/, '');
  const day = givenDay || format(endDateTime && endDayOf(endDateTime), MONTH_WITH_DAY);
  return day ? `${t('common.expires')} ${day}` : '';
}

export function getOfferBadge(
  offer: Pick<Offer, 'isRedeemableOnlineOnly' | 'isRedeemableInStoreOnly'>,
  isInstoreRedemptionOn: boolean,
): string {
  // If in-store redemption is on, buttons on the deal's page tell where the deal can be redeemed.
  if (isInstoreRedemptionOn) return '';
  if (offer.isRedeemableOnlineOnly) return t('dealDetails.badges.onlineOnly');
  return offer.isRedeemableInStoreOnly ? t('dealDetails.badges.inStoreOnly') : '';
}
