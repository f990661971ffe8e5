/** In a `BUY_X_GET_Y` offer, Y gets cheaper. */
export enum EOfferType {
  SET_PRICE = 'SET_PRICE',
  FIXED_AMOUNT = 'FIXED_AMOUNT',
  PERCENT = 'PERCENT',
  BUY_X_GET_Y_SET_PRICE = 'BUY_X_GET_Y_SET_PRICE',
  BUY_X_GET_Y_PERCENT = 'BUY_X_GET_Y_PERCENT',
  BUY_X_GET_Y_FIXED = 'BUY_X_GET_Y_FIXED',
  /** Only the back end can calculate the new price. */
  OFFER_CODE = 'OFFER_CODE',
}

/** Inactive offers can't be redeemed. At some brands, the customer can activate them on the rewards page. */
export enum EOfferStatuses {
  ACTIVE = 'ACTIVE',
  INACTIVE = 'INACTIVE',
}

/** `NOT_REQUIRED` means that the offer applies automatically. */
export enum RedemptionType {
  IN_APP_ONLY = 'IN_APP_ONLY',
  NOT_REQUIRED = 'NOT_REQUIRED',
}

/** Unused. */
export enum TOfferBuyGetItemRule {
  ONE_OF = 'ONE_OF',
  ALL_OF = 'ALL_OF',
}
