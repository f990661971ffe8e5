/** Which of a product's prices a line of the bag has, such as the one during happy hour. */
export enum PriceType {
  ORIGINAL = 'ORIGINAL',
  PROMO = 'PROMO',
  HAPPY_HOUR = 'HAPPY_HOUR',
  MEAL = 'MEAL',
}

/** Which discounts a price request asks for: none, the best one, or those that the request names. */
export enum ETallyDiscountType {
  NONE = 'NONE',
  BEST_OFFER = 'BEST_OFFER',
  PROVIDED = 'PROVIDED',
}

/** The kinds of discounts that a price request (tally) can name. */
export enum ETallyDiscountProvidedType {
  OFFER_CODE = 'OFFER_CODE',
  CERTIFICATE = 'CERTIFICATE',
  ON_DEMAND = 'ON_DEMAND',
  PROMO_CODE = 'PROMO_CODE',
  AUTO_DISCOUNT = 'AUTO_DISCOUNT',
  OFFER_REWARD = 'OFFER_REWARD',
  POS_DISCOUNT = 'POS_DISCOUNT',
}

/** How the amount of a tip is determined. */
export enum ETipType {
  /** A suggested tip. */
  fixed = 'fixed',
  /** An amount that the customer types. */
  variable = 'variable',
  /** "Keep the change": the customer pays a round sum. */
  change = 'change',
}

/** The kinds of deals that the bag suggests: begun, on a single product, or already fulfilled. */
export enum EAutoSuggestionsTypes {
  BEGUN_DEAL = 'begunDeal',
  ONE_PRODUCT_DEAL = 'oneProductDeal',
  MET_DEAL = 'metDeal',
}

export enum CustomerSegmentationGroup {
  LC = 'LC',
  PC = 'PC',
}

/** The part of the app for which recommended products are requested. */
export enum Section {
  Cart = 'cart',
}
