import { getPromoCodeText, isPromoCodeRefused, type Offer, type PromoCodeError } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { POINT_BASED_PROMO_CODE_OFFER } from '../../../config/constants/promoCodes';
import { ENABLE_PROMO_UI_BRANDS } from '../../../config/features/offers';
import { t } from '../../../locales/t';
import { isRejectedForGuests, promoRejectionText } from '../../../utils/offers/promoRejection';

export type PromoFieldFacts = {
  /** The error of the latest attempt to apply a code. */
  error?: PromoCodeError;
  applied?: Offer;
  /** False if the app knows that the selected restaurant rejects the applied promo code. */
  appliesHere: boolean;
  isLoggedIn: boolean;
  isNewOms: boolean;
};

export type PromoFieldState = {
  isError: boolean;
  errorMessage?: string;
  errorCode?: string;
  /** True if the back end hasn't checked the code, for example in an outage. */
  isUnchecked?: boolean;
  /** The applied or failed code, which the field shows until the customer types. */
  defaultPromoCode?: string;
  successMessage?: string;
};

function pointsText(code: Offer): string | undefined {
  if (code.points) return code.points > 0 ? t('bag.promoCodeLivePoints') : undefined;
  const earnsLater = code.points === 0 && getPromoCodeText(code)?.startsWith(POINT_BASED_PROMO_CODE_OFFER);
  return earnsLater ? t('bag.promoCodeOfflinePoints') : undefined;
}

export function getPromoFieldState({
  error,
  applied,
  appliesHere,
  isLoggedIn,
  isNewOms,
}: PromoFieldFacts): PromoFieldState {
  if (applied && !appliesHere) {
    return {
      isError: true,
      errorMessage: t('bag.promoCodeUnavailableAtLocation'),
      errorCode: 'NOT_AVAILABLE',
      defaultPromoCode: getPromoCodeText(applied),
    };
  }
  if (applied && !error && isBrandIn(ENABLE_PROMO_UI_BRANDS)) {
    return {
      isError: false,
      defaultPromoCode: getPromoCodeText(applied),
      successMessage: isLoggedIn ? pointsText(applied) : undefined,
    };
  }
  if (!error) return { isError: false };

  // An alert asks guests to sign in instead.
  if (isRejectedForGuests(error)) {
    return { isError: false, errorMessage: isLoggedIn ? error.customerErrorMessage : undefined };
  }
  const isUnchecked = !isPromoCodeRefused(error);
  const reason = promoRejectionText(error, isNewOms);
  return {
    isError: true,
    errorMessage: isUnchecked ? `${reason} ${t('bag.promoCodeCanBeDeleted')}` : reason,
    errorCode: error.errorCode,
    isUnchecked,
    defaultPromoCode: error.defaultPromocode,
  };
}
