/**
 * The kinds of prices that a product can have. Prices with an automatic discount are also `HAPPY_HOUR`, even if the
 * discount applies all day.
 */
export enum PriceType {
  ORIGINAL = 'ORIGINAL',
  PROMO = 'PROMO',
  HAPPY_HOUR = 'HAPPY_HOUR',
  MEAL = 'MEAL',
}

/**
 * Which discounts the app requests for an order's price (tally): none, the best one, or those that the request names.
 * For the kind of a single discount, use `ETallyDiscountProvidedType`.
 */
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

/** How the amount of a tip is determined. Also used for the amounts with which customers top up a gift card. */
export enum ETipType {
  /** A suggested amount, or no tip. */
  fixed = 'fixed',
  /** An amount that the customer types. */
  variable = 'variable',
  /** "Keep the change": the tip rounds the total up. */
  change = 'change',
}

/**
 * The kinds of deals that the bag can suggest. The bag suggests only the deal that ends first. Don't reorder the kinds,
 * because their order can decide between deals that end at the same time.
 */
export enum EAutoSuggestionsTypes {
  /** The bag contains only a part of the deal. */
  BEGUN_DEAL = 'begunDeal',
  ONE_PRODUCT_DEAL = 'oneProductDeal',
  /** The bag already fulfills the deal, so the customer can apply it without buying more. */
  MET_DEAL = 'metDeal',
}

/**
 * Customer groups for recommending products. Only the back end knows what the codes `LC` and `PC` mean. The app always
 * sends `PC`.
 */
export enum CustomerSegmentationGroup {
  LC = 'LC',
  PC = 'PC',
}

/** The part of the app that shows recommended products. At present, this is only the bag. */
export enum Section {
  Cart = 'cart',
}
