import type { PromoCodeError } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import {
  EPS_PROMO_CODE_IS_INVALID_FOR_GUEST,
  ERA_PROMO_CODE_IS_INVALID_FOR_GUEST,
  LA_PROMO_CODE_HAS_ALREADY_BEEN_USED,
  LA_PROMO_CODE_HAS_EXPIRED,
  LA_PROMO_CODE_INVALID_LOCATION,
  LA_PROMO_CODE_IS_INVALID,
  LA_PROMO_CODE_IS_INVALID_FOR_GUEST,
  LA_PROMO_CODE_THRESHOLD_HAS_BEEN_REACHED,
} from '../../config/constants/promoCodes';
import { GUEST_SIGNIN_ALERT } from '../../config/features/offers';
import type { TextKey } from '../../locales/TextKey';
import { t } from '../../locales/t';

const TEXT_BY_REASON = new Map<string, TextKey>([
  [LA_PROMO_CODE_HAS_ALREADY_BEEN_USED, 'bag.promocodeAlreadyUsed'],
  [LA_PROMO_CODE_HAS_EXPIRED, 'bag.promoCodeExpired'],
  [LA_PROMO_CODE_IS_INVALID_FOR_GUEST, 'bag.promoCodeMembersOnly'],
  [LA_PROMO_CODE_IS_INVALID, 'bag.promoCodeInValid'],
  [LA_PROMO_CODE_THRESHOLD_HAS_BEEN_REACHED, 'bag.promoCodeLimitReached'],
  [LA_PROMO_CODE_INVALID_LOCATION, 'bag.promocodeLocationNotAccepted'],
]);

/** The messages for the older order system, by HTTP status. The new order system uses `TEXT_BY_REASON`. */
const TEXT_BY_STATUS = new Map<PromoCodeError['status'], TextKey>([
  [500, 'bag.promo500ErrorMessage'],
  [400, 'bag.promo400ErrorMessage'],
]);

/** True for the error of a failed promo code request. False for an error in the app's own code. */
const isPromoCodeError = (error?: object): error is PromoCodeError => !!error && 'customerErrorMessage' in error;

/**
 * Returns `error` if it comes from a promo code request, otherwise `undefined`. Such an error doesn't prove that the
 * code is invalid, because the connection may have failed.
 */
export const asPromoCodeError = (error?: object) => (isPromoCodeError(error) ? error : undefined);

/** True if a guest must sign in to use the promo code. Always false for brands that aren't in `GUEST_SIGNIN_ALERT`. */
export const isRejectedForGuests = (error?: PromoCodeError): boolean =>
  isBrandIn(GUEST_SIGNIN_ALERT) &&
  (error?.errorReasonCode === EPS_PROMO_CODE_IS_INVALID_FOR_GUEST ||
    error?.errorReasonCode === ERA_PROMO_CODE_IS_INVALID_FOR_GUEST ||
    error?.customerErrorMessage === ERA_PROMO_CODE_IS_INVALID_FOR_GUEST);

export function promoRejectionText(error: PromoCodeError, isNewOms: boolean): string {
  const { defaultErrorMessage: serverMessage, customerErrorMessage } = error;
  if (!isBrandIn(BRAND_IDS.Nobix)) return customerErrorMessage;
  const key = isNewOms ? TEXT_BY_REASON.get(error.errorReasonCode) : TEXT_BY_STATUS.get(error.status);
  return key ? t(key) : serverMessage || customerErrorMessage;
}
