import { byBrand } from '../brand';
import { BRAND_IDS } from '../brandIds';

/** The highest number of credit cards that a customer can save. */
export const MAX_AMOUNT_OF_CREDIT_CARDS = byBrand({ [BRAND_IDS.Nobix]: 5 }, 3);
/** The highest number of gift cards that a customer can save. */
export const MAX_AMOUNT_OF_GIFT_CARDS = 5;
/**
 * At ZAQ, customers can pay for an order with up to this many gift cards. If a Nobix customer pays with a gift card,
 * this card must cover the whole order.
 */
export const LIMIT_NUMBER_OF_GIFT_CARDS = 2;

/** The error codes that the back end can return when the customer adds a credit card. */
export enum addCreditCardError {
  WALLET_LIMIT_REACHED = 'WALLET_LIMIT_REACHED',
}
