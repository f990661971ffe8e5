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

/** For the older order system. The new one uses `TEXT_BY_REASON`. */
const TEXT_BY_STATUS = new Map<PromoCodeError['status'], TextKey>([
  [500, 'bag.promo500ErrorMessage'],
  [400, 'bag.promo400ErrorMessage'],
]);

/** False for an error in the app's own code. */
const isPromoCodeError = (error?: object): error is PromoCodeError => !!error && 'customerErrorMessage' in error;

/** A promo code error doesn't prove that the code is invalid, because the connection may have failed. */
export const asPromoCodeError = (error?: object) => (isPromoCodeError(error) ? error : undefined);

/** True if a guest must sign in to use the promo code. */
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
