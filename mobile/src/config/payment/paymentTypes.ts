import { EPaymentType } from '@corvane/core/domain';
import { BRAND_IDS } from '../brandIds';

/** The companies that process the brands' payments. The values are the names that Google Pay uses for them. */
export enum EPaymentGateway {
  FREEDOMPAY = 'freedompay',
  FISERV = 'firstdata',
}

/**
 * For these payment types, the section "Paid With" shows the card's last digits, such as "****0005". Only Nobix's order
 * details have this section.
 */
export const paymentTypesWithCardNumber: Partial<Record<string, readonly string[]>> = {
  [BRAND_IDS.Nobix]: [EPaymentType.CREDIT_CARD, EPaymentType.GIFT_CARD, EPaymentType.WALLET],
};

/** The payment types that are shown with the icon of the card network (`cardIssuer`), such as Visa. */
export const paymentTypesWithCardIssuer: readonly string[] = [EPaymentType.CREDIT_CARD, EPaymentType.WALLET];
