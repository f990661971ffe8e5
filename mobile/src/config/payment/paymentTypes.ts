import { EPaymentType } from '@corvane/core/domain';
import { isBrandIn } from '../brand';
import { BRAND_IDS } from '../brandIds';
import { FISERV_IFRAME_ENABLED } from '../features/payment';

/** @public */
export { ECurrencyCodes, EFreedompayPaymentType, EPaymentType } from '@corvane/core';

export enum EPaymentGateway {
  FREEDOMPAY = 'freedompay',
  FISERV = 'firstdata',
}

/** @public */
export const SHOULD_ADD_EXTRA_OBJECT_TO_THE_FISERV_CONFIG = isBrandIn(FISERV_IFRAME_ENABLED);

/** By brand, the payments whose line in an order shows the masked number. Without a row only card payments do. */
export const paymentTypesWithCardNumber: Partial<Record<string, readonly string[]>> = {
  [BRAND_IDS.Nobix]: [EPaymentType.CREDIT_CARD, EPaymentType.GIFT_CARD, EPaymentType.WALLET],
};

/** The payments whose icon is their issuer's. */
export const paymentTypesWithCardIssuer: readonly string[] = [EPaymentType.CREDIT_CARD, EPaymentType.WALLET];
