/** How an offer reduces the price. In a `BUY_X_GET_Y` offer, Y gets cheaper. */
export enum EOfferType {
  SET_PRICE = 'SET_PRICE',
  FIXED_AMOUNT = 'FIXED_AMOUNT',
  PERCENT = 'PERCENT',
  BUY_X_GET_Y_SET_PRICE = 'BUY_X_GET_Y_SET_PRICE',
  BUY_X_GET_Y_PERCENT = 'BUY_X_GET_Y_PERCENT',
  BUY_X_GET_Y_FIXED = 'BUY_X_GET_Y_FIXED',
  /** This type doesn't tell how the discount works, so only the back end can calculate the new price. */
  OFFER_CODE = 'OFFER_CODE',
}

/**
 * The status of an offer. Inactive offers can't be redeemed. At some brands, the customer can activate such offers on
 * the rewards page.
 */
export enum EOfferStatuses {
  ACTIVE = 'ACTIVE',
  INACTIVE = 'INACTIVE',
}

/** How the customer redeems an offer. `NOT_REQUIRED` means that the offer applies automatically. */
export enum RedemptionType {
  IN_APP_ONLY = 'IN_APP_ONLY',
  NOT_REQUIRED = 'NOT_REQUIRED',
}

/** Not used at present, but a part of this package's public API. */
export enum TOfferBuyGetItemRule {
  ONE_OF = 'ONE_OF',
  ALL_OF = 'ALL_OF',
}
