import { EOfferType, ETallyDiscountProvidedType, type OfferKind } from '@corvane/core';

type Kinds = readonly (OfferKind | undefined)[];

/**
 * Offer types whose discount is on the items that the customer must buy. Example: a burger (X) and fries (Y) for $5.
 */
export const BUY_X_AND_Y: Kinds = [EOfferType.FIXED_AMOUNT, EOfferType.PERCENT, EOfferType.SET_PRICE];

/** Offer types with which the customer buys some items, and gets a discount on others. */
export const BUY_X_GET_Y_DEAL_TYPES: Kinds = [
  EOfferType.BUY_X_GET_Y_SET_PRICE,
  EOfferType.BUY_X_GET_Y_FIXED,
  EOfferType.BUY_X_GET_Y_PERCENT,
];

/**
 * Types that only name an offer's source, such as a promo code. They don't tell how the discount works, so both lists
 * below contain them.
 */
const DISCOUNT_SOURCES: Kinds = Object.values(ETallyDiscountProvidedType);

/** All offer types except the buy-X-get-Y types. */
export const BUY_X: Kinds = [...BUY_X_AND_Y, ...DISCOUNT_SOURCES];

/**
 * The buy-X-get-Y offer types and `DISCOUNT_SOURCES`, such as promo codes. To exclude these sources, use
 * `BUY_X_GET_Y_DEAL_TYPES`.
 */
export const BUY_X_GET_Y: Kinds = [...BUY_X_GET_Y_DEAL_TYPES, ...DISCOUNT_SOURCES];

/**
 * Values of an offer's field `excludeEligSpend`. "Y" means that the customer must also buy something besides the
 * discounted products.
 */
export enum EOfferRestrictions {
  EXCLUDE_ELIGIBLE_SPEND = 'Y',
}

/** If `excludeEligSpend` is "Y", offers of these types also require a dish that they don't discount. */
export const EXCLUDE_ELIGIBLE_SPEND_Y: Kinds = [...BUY_X_AND_Y];

/** The fees in Nobix's bag that have an info button, which explains the fee. */
export enum TInfo {
  DELIVERY = 'delivery',
  SERVICE = 'service',
}
