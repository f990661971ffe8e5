import { byBrand } from '../brand';
import { BRAND_IDS } from '../brandIds';

export const MAX_AMOUNT_OF_CREDIT_CARDS = byBrand({ [BRAND_IDS.Nobix]: 5 }, 3);
export const MAX_AMOUNT_OF_GIFT_CARDS = 5;

/** Response codes of a card that could not be saved. */
export enum addCreditCardError {
  WALLET_LIMIT_REACHED = 'WALLET_LIMIT_REACHED',
}
