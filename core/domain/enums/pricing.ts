/** `HAPPY_HOUR` also stands for automatic discounts that apply all day. */
export enum PriceType {
  ORIGINAL = 'ORIGINAL',
  PROMO = 'PROMO',
  HAPPY_HOUR = 'HAPPY_HOUR',
  MEAL = 'MEAL',
}

/** Which discounts to request for the tally. */
export enum ETallyDiscountType {
  NONE = 'NONE',
  BEST_OFFER = 'BEST_OFFER',
  PROVIDED = 'PROVIDED',
}

/** The kind of a single discount in an order's price (tally), such as a promo code. Used in requests and responses. */
export enum ETallyDiscountProvidedType {
  OFFER_CODE = 'OFFER_CODE',
  CERTIFICATE = 'CERTIFICATE',
  ON_DEMAND = 'ON_DEMAND',
  PROMO_CODE = 'PROMO_CODE',
  AUTO_DISCOUNT = 'AUTO_DISCOUNT',
  OFFER_REWARD = 'OFFER_REWARD',
  POS_DISCOUNT = 'POS_DISCOUNT',
}

/** Also used for topping up gift cards. */
export enum ETipType {
  /** A suggested amount, or no tip. */
  fixed = 'fixed',
  /** An amount that the customer types. */
  variable = 'variable',
  /** "Keep the change": the tip rounds the total up. */
  change = 'change',
}

/** Deals that the bag can suggest. Their order decides between deals that end at the same time. */
export enum EAutoSuggestionsTypes {
  /** The bag contains only a part of the deal. */
  BEGUN_DEAL = 'begunDeal',
  ONE_PRODUCT_DEAL = 'oneProductDeal',
  /** The bag already fulfills the deal, so the customer can apply it without buying more. */
  MET_DEAL = 'metDeal',
}

/** Only the back end knows what the codes mean. The app always sends `PC`. */
export enum CustomerSegmentationGroup {
  LC = 'LC',
  PC = 'PC',
}

/** The part of the app that shows recommended products. At present, this is only the bag. */
export enum Section {
  Cart = 'cart',
}
