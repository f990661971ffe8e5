import { EOfferType, ETallyDiscountProvidedType, type OfferKind } from '@corvane/core';

type Kinds = readonly (OfferKind | undefined)[];

/** The kinds whose progress is measured on their eligible products. */
export const BUY_X_AND_Y: Kinds = [EOfferType.FIXED_AMOUNT, EOfferType.PERCENT, EOfferType.SET_PRICE];

/** The kinds whose progress is measured in buy and get steps. */
export const BUY_X_GET_Y_DEAL_TYPES: Kinds = [
  EOfferType.BUY_X_GET_Y_SET_PRICE,
  EOfferType.BUY_X_GET_Y_FIXED,
  EOfferType.BUY_X_GET_Y_PERCENT,
];

/** The kinds for which the bag may say that the deal's own items do not count towards its minimum spend. @alias */
export const EXCLUDE_ELIGIBLE_SPEND_Y = BUY_X_AND_Y;

// The discount engine's two groups. They overlap, so `BUY_X` is always tested first.
export const BUY_X: Kinds = [...BUY_X_AND_Y, ...Object.values(ETallyDiscountProvidedType)];
export const BUY_X_GET_Y: Kinds = [...BUY_X_GET_Y_DEAL_TYPES, ...Object.values(ETallyDiscountProvidedType)];

/** Compared with an offer's `excludeEligSpend`. */
export enum EOfferRestrictions {
  EXCLUDE_ELIGIBLE_SPEND = 'Y',
}

/** @public */
export const rewardType = { OFFER_REWARD: ETallyDiscountProvidedType.OFFER_REWARD } as const;

/** Which fee the fee modal explains. */
export enum TInfo {
  DELIVERY = 'delivery',
  SERVICE = 'service',
}
