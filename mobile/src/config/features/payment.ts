import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** Gift cards can be added from the wallet screen. */
export const ADD_GIFT_CARD_WALLET_ENABLED: FeatureList = [Nobix];
/** The payment step cannot be closed while it is processing. */
export const DISABLE_PAYMENT_CLOSE_DURING_PROCESSING: FeatureList = [Nobix];
/**
 * Card entry uses Fiserv's hosted card form (wallet, add card, payment, payment details) and the gateway
 * configuration gets its extra object.
 */
export const FISERV_IFRAME_ENABLED: FeatureList = [Nobix];
/** The payment screen offers more options. */
export const MORE_OPTIONS_ENABLED: FeatureList = [ZAQ, Nobix];
/** Review order shows the payment. */
export const ORDER_DETAILS_PAYMENT_ENABLED: FeatureList = [Mervos, ZAQ];
/** Checkout's button charges a saved card at once. Elsewhere the gateway's form asks for its security code first. */
export const ORDER_SUBMIT_WITH_SAVED_CC_BRANDS: FeatureList = [Nobix];
/** The order body carries the gift-card payment information. */
export const SHOW_GIFT_CARD_PAYMENT_INFO: FeatureList = [Nobix];
/** A toast tells that the payment card changed. */
export const SHOW_TOAST_WHEN_PAYMENT_CARD_CHANGED: FeatureList = [Nobix];
