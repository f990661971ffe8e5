import { byBrand } from '../brand';
import { BRAND_IDS } from '../brandIds';

export const MAX_AMOUNT_OF_CREDIT_CARDS = byBrand({ [BRAND_IDS.Nobix]: 5 }, 3);
export const MAX_AMOUNT_OF_GIFT_CARDS = 5;
/** The most gift cards that can pay for one order. */
export const LIMIT_NUMBER_OF_GIFT_CARDS = 2;

/** Codes in the response when a card can't be saved. */
export enum addCreditCardError {
  WALLET_LIMIT_REACHED = 'WALLET_LIMIT_REACHED',
}
