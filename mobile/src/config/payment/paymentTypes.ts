import { EPaymentType } from '@corvane/core/domain';
import { BRAND_IDS } from '../brandIds';

/** The values are Google Pay's names for these companies. */
export enum EPaymentGateway {
  FREEDOMPAY = 'freedompay',
  FISERV = 'firstdata',
}

/** Only Nobix's order details have the section "Paid With", which shows these cards' last digits. */
export const paymentTypesWithCardNumber: Partial<Record<string, readonly string[]>> = {
  [BRAND_IDS.Nobix]: [EPaymentType.CREDIT_CARD, EPaymentType.GIFT_CARD, EPaymentType.WALLET],
};

/** Shown with the icon of the card network, such as Visa. */
export const paymentTypesWithCardIssuer: readonly string[] = [EPaymentType.CREDIT_CARD, EPaymentType.WALLET];
