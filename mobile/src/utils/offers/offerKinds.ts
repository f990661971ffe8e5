import { EOfferType, ETallyDiscountProvidedType, type OfferKind } from '@corvane/core';

type Kinds = readonly (OfferKind | undefined)[];

/** The discount is on the items that the customer must buy, such as a burger (X) and fries (Y) for $5. */
export const BUY_X_AND_Y: Kinds = [EOfferType.FIXED_AMOUNT, EOfferType.PERCENT, EOfferType.SET_PRICE];

/** The customer buys some items, and gets a discount on others. */
export const BUY_X_GET_Y_DEAL_TYPES: Kinds = [
  EOfferType.BUY_X_GET_Y_SET_PRICE,
  EOfferType.BUY_X_GET_Y_FIXED,
  EOfferType.BUY_X_GET_Y_PERCENT,
];

/** These types only name an offer's source, not how the discount works, so both lists below contain them. */
const DISCOUNT_SOURCES: Kinds = Object.values(ETallyDiscountProvidedType);

export const BUY_X: Kinds = [...BUY_X_AND_Y, ...DISCOUNT_SOURCES];

/** To exclude sources such as promo codes, use `BUY_X_GET_Y_DEAL_TYPES`. */
export const BUY_X_GET_Y: Kinds = [...BUY_X_GET_Y_DEAL_TYPES, ...DISCOUNT_SOURCES];

/** For the field `excludeEligSpend`: the customer must also buy something besides the discounted products. */
export enum EOfferRestrictions {
  EXCLUDE_ELIGIBLE_SPEND = 'Y',
}

/** The fees with an info button in Nobix's bag. */
export enum TInfo {
  DELIVERY = 'delivery',
  SERVICE = 'service',
}
