import { EOfferType, ETallyDiscountProvidedType, type OfferKind } from '@corvane/core';

type Kinds = readonly (OfferKind | undefined)[];

/**
 * Offer types that discount the required products themselves, as in "Two for $5". For discounts on other products, see
 * `BUY_X_GET_Y_DEAL_TYPES`.
 */
export const BUY_X_AND_Y: Kinds = [EOfferType.FIXED_AMOUNT, EOfferType.PERCENT, EOfferType.SET_PRICE];

/** Offer types with which the customer buys some items, and gets a discount on others. */
export const BUY_X_GET_Y_DEAL_TYPES: Kinds = [
  EOfferType.BUY_X_GET_Y_SET_PRICE,
  EOfferType.BUY_X_GET_Y_FIXED,
  EOfferType.BUY_X_GET_Y_PERCENT,
];

/**
 * The types of offers that can require another purchase besides their own products (`excludeEligSpend: 'Y'`). `alias`
 * tells the export checker Knip that this is the same list as `BUY_X_AND_Y`.
 * @alias BUY_X_AND_Y
 */
export const EXCLUDE_ELIGIBLE_SPEND_Y = BUY_X_AND_Y;

/**
 * Offer types that discount the required products themselves. Also contains types that only name a discount's source,
 * such as `PROMO_CODE`.
 */
export const BUY_X: Kinds = [...BUY_X_AND_Y, ...Object.values(ETallyDiscountProvidedType)];
/**
 * The types of buy-X-get-Y offers, and types that only name a discount's source, such as `PROMO_CODE`. To find only
 * buy-X-get-Y offers, use `BUY_X_GET_Y_DEAL_TYPES`.
 */
export const BUY_X_GET_Y: Kinds = [...BUY_X_GET_Y_DEAL_TYPES, ...Object.values(ETallyDiscountProvidedType)];

/**
 * Values of an offer's field `excludeEligSpend`. "Y" means that the customer must also buy something besides the
 * discounted products.
 */
export enum EOfferRestrictions {
  EXCLUDE_ELIGIBLE_SPEND = 'Y',
}

/**
 * An object with the discount type `OFFER_REWARD`, for discounts from rewards. Unused, but exported by
 * `utils/index.ts`. @public
 */
export const rewardType = { OFFER_REWARD: ETallyDiscountProvidedType.OFFER_REWARD } as const;

/** The fees that Nobix's bag explains. Each fee has an info button in its row. */
export enum TInfo {
  DELIVERY = 'delivery',
  SERVICE = 'service',
}
