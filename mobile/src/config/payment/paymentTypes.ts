import { EPaymentType } from '@corvane/core/domain';
import { isBrandIn } from '../brand';
import { BRAND_IDS } from '../brandIds';
import { FISERV_IFRAME_ENABLED } from '../features/payment';

/** Defined in `@corvane/core`. Exported here, too, so that `config/index.ts` also exports these constants. @public */
export { ECurrencyCodes, EFreedompayPaymentType, EPaymentType } from '@corvane/core';

/** The companies that process the brands' payments. The values are the names that Google Pay uses for them. */
export enum EPaymentGateway {
  FREEDOMPAY = 'freedompay',
  FISERV = 'firstdata',
}

/** True if the brand's card form is from Fiserv. Unused, but part of the public API in `config/index.ts`. @public */
export const SHOULD_ADD_EXTRA_OBJECT_TO_THE_FISERV_CONFIG = isBrandIn(FISERV_IFRAME_ENABLED);

/**
 * For these payment types, the section "Paid With" shows the card's last digits, such as "****0005". Only Nobix's order
 * details have this section.
 */
export const paymentTypesWithCardNumber: Partial<Record<string, readonly string[]>> = {
  [BRAND_IDS.Nobix]: [EPaymentType.CREDIT_CARD, EPaymentType.GIFT_CARD, EPaymentType.WALLET],
};

/** The payment types that are shown with the icon of the card network (`cardIssuer`), such as Visa. */
export const paymentTypesWithCardIssuer: readonly string[] = [EPaymentType.CREDIT_CARD, EPaymentType.WALLET];
