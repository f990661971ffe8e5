import { byBrand } from '../brand';
import { BRAND_IDS } from '../brandIds';

export const MAX_AMOUNT_OF_CREDIT_CARDS = byBrand({ [BRAND_IDS.Nobix]: 5 }, 3);
export const MAX_AMOUNT_OF_GIFT_CARDS = 5;
/** For one order. Only ZAQ uses this limit: Nobix allows one card, and Mervos none. */
export const LIMIT_NUMBER_OF_GIFT_CARDS = 2;

/** The back end's error code if the wallet is full. */
export enum addCreditCardError {
  WALLET_LIMIT_REACHED = 'WALLET_LIMIT_REACHED',
}
