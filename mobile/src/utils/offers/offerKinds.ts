import { EOfferType, ETallyDiscountProvidedType, type OfferKind } from '@corvane/core';

type Kinds = readonly (OfferKind | undefined)[];

/**
 * Offer types that require a number of eligible products in the bag, such as "Two for $5". The discount is on these
 * products themselves.
 */
export const BUY_X_AND_Y: Kinds = [EOfferType.FIXED_AMOUNT, EOfferType.PERCENT, EOfferType.SET_PRICE];

/** Offer types with buy and get steps: the customer buys some items, and gets a discount on others. */
export const BUY_X_GET_Y_DEAL_TYPES: Kinds = [
  EOfferType.BUY_X_GET_Y_SET_PRICE,
  EOfferType.BUY_X_GET_Y_FIXED,
  EOfferType.BUY_X_GET_Y_PERCENT,
];

/**
 * Offer types that can require the customer to buy something else besides the discounted products (see
 * `EOfferRestrictions`). @alias
 */
export const EXCLUDE_ELIGIBLE_SPEND_Y = BUY_X_AND_Y;

/**
 * Offer types that discount the products that the customer has to buy. Some types are also in `BUY_X_GET_Y`. The
 * discount calculation treats them as `BUY_X`.
 */
export const BUY_X: Kinds = [...BUY_X_AND_Y, ...Object.values(ETallyDiscountProvidedType)];
/**
 * Offer types that discount other products than those that the customer has to buy. Some types are also in `BUY_X`, so
 * check that list first.
 */
export const BUY_X_GET_Y: Kinds = [...BUY_X_GET_Y_DEAL_TYPES, ...Object.values(ETallyDiscountProvidedType)];

/**
 * Values of an offer's field `excludeEligSpend`. "Y" means that the discounted products don't count towards the
 * purchase that the offer requires, so the customer must also buy something else.
 */
export enum EOfferRestrictions {
  EXCLUDE_ELIGIBLE_SPEND = 'Y',
}

/** The discount type `OFFER_REWARD`. The app itself never uses this constant. @public */
export const rewardType = { OFFER_REWARD: ETallyDiscountProvidedType.OFFER_REWARD } as const;

/** Which fee the fee modal explains. */
export enum TInfo {
  DELIVERY = 'delivery',
  SERVICE = 'service',
}
