import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** The wallet has a section for gift cards. */
export const ADD_GIFT_CARD_WALLET_ENABLED: BrandList = [Nobix];
/** The customer can't go back from checkout while the order is being sent. */
export const DISABLE_PAYMENT_CLOSE_DURING_PROCESSING: BrandList = [Nobix];
/** The payment gateway is Fiserv. For other brands, it is FreedomPay. */
export const FISERV_IFRAME_ENABLED: BrandList = [Nobix];
/**
 * Below the pay button, checkout has a link to more ways to pay. The link is hidden in some cases, such as for a free
 * order.
 */
export const MORE_OPTIONS_ENABLED: BrandList = [ZAQ, Nobix];
/** The totals of an order have a row that says how it was paid. */
export const ORDER_DETAILS_PAYMENT_ENABLED: BrandList = [Mervos, ZAQ];
/**
 * With a saved card, the pay button sends the order at once. For other brands, it first asks for the card's security
 * code.
 */
export const ORDER_SUBMIT_WITH_SAVED_CC_BRANDS: BrandList = [Nobix];
/**
 * An order's details show the gift cards that paid for the order. Despite the name, this list also prevents customers
 * from cancelling a new ASAP order.
 */
export const SHOW_GIFT_CARD_PAYMENT_INFO: BrandList = [Nobix];
/** After the customer has renamed a saved card or gift card, a toast confirms it. */
export const SHOW_TOAST_WHEN_PAYMENT_CARD_CHANGED: BrandList = [Nobix];
