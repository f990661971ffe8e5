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

/**
 * True if the brand's card form is from Fiserv. Its settings contain `extraObjects`, the country of the billing
 * address. Unused, but exported by `config/index.ts`. @public
 */
export const SHOULD_ADD_EXTRA_OBJECT_TO_THE_FISERV_CONFIG = isBrandIn(FISERV_IFRAME_ENABLED);

/** The payment types for which an order's "Paid With" section shows the card's last digits, by brand. */
export const paymentTypesWithCardNumber: Partial<Record<string, readonly string[]>> = {
  [BRAND_IDS.Nobix]: [EPaymentType.CREDIT_CARD, EPaymentType.GIFT_CARD, EPaymentType.WALLET],
};

/** The payment types that are shown with the icon of the card's issuer, such as Visa. */
export const paymentTypesWithCardIssuer: readonly string[] = [EPaymentType.CREDIT_CARD, EPaymentType.WALLET];
