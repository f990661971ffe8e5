/** `HAPPY_HOUR` also stands for automatic discounts that apply all day. */
export enum PriceType {
  ORIGINAL = 'ORIGINAL',
  PROMO = 'PROMO',
  HAPPY_HOUR = 'HAPPY_HOUR',
  MEAL = 'MEAL',
}

export enum ETallyDiscountType {
  NONE = 'NONE',
  BEST_OFFER = 'BEST_OFFER',
  PROVIDED = 'PROVIDED',
}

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
  variable = 'variable',
  /** "Keep the change": the tip rounds the total up. */
  change = 'change',
}

/** Their order decides between deals that end at the same time. */
export enum EAutoSuggestionsTypes {
  /** The bag contains only a part of the deal. */
  BEGUN_DEAL = 'begunDeal',
  ONE_PRODUCT_DEAL = 'oneProductDeal',
  /** The customer can apply the deal without buying more. */
  MET_DEAL = 'metDeal',
}

/** Only the back end knows what the codes mean. The app always sends `PC`. */
export enum CustomerSegmentationGroup {
  LC = 'LC',
  PC = 'PC',
}

/** Where recommended products are shown. */
export enum Section {
  Cart = 'cart',
}
