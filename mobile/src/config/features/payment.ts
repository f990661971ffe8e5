import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

export const ADD_GIFT_CARD_WALLET_ENABLED: BrandList = [Nobix];
/** The customer can't go back from checkout while the order is being sent. */
export const DISABLE_PAYMENT_CLOSE_DURING_PROCESSING: BrandList = [Nobix];
/** For other brands, the payment gateway is FreedomPay. */
export const FISERV_IFRAME_ENABLED: BrandList = [Nobix];
/** A link below the pay button leads to other ways to pay. It is hidden, for example, for a free order. */
export const MORE_OPTIONS_ENABLED: BrandList = [ZAQ, Nobix];
/** The totals of an order say how it was paid. */
export const ORDER_DETAILS_PAYMENT_ENABLED: BrandList = [Mervos, ZAQ];
/** With a saved card, other brands first ask for its security code. */
export const ORDER_SUBMIT_WITH_SAVED_CC_BRANDS: BrandList = [Nobix];
/** Also prevents customers from cancelling a new ASAP order. */
export const SHOW_GIFT_CARD_PAYMENT_INFO: BrandList = [Nobix];
/** A toast confirms a changed nickname. */
export const SHOW_TOAST_WHEN_PAYMENT_CARD_CHANGED: BrandList = [Nobix];
