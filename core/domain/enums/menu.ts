export enum EMenuTypes {
  ALLDAY = 'ALLDAY',
}

/** Stored data that the back end can declare stale (`ClearCacheResponse`). */
export enum ECacheTypes {
  menu = 'menu',
}

export enum SodiumWarningAreaEnum {
  Philadelphia = 'Philadelphia',
  NYC = 'NYC',
}

export enum SodiumWarningIconEnum {
  Philadelphia = 'Philadelphia SW Icon',
  NYC = 'NYC SW ICON',
}

/** For analytics: the `displayName`s of a combo's side and drink. */
export enum EComboSectionType {
  ENTREE = 'ENTREE',
  SIDE = 'Side',
  DRINK = 'Drink',
}

/** Some values of `productKind`. Dishes can have others, such as "Burger". */
export enum EProductKind {
  PRODUCT = 'PRODUCT',
  /** The `displayName` of a combo's part, not a `productKind`. */
  SIDE = 'Side',
  SAUCE = 'SAUCE',
  ADD_TOPPINGS = 'ADD_TOPPINGS',
  ADD_SAUCES = 'ADD_SAUSES',
  /** Such as ketchup. Lines in the bag can also have this as their `listName`. */
  CONDIMENTS = 'CONDIMENTS',
}

/** One product, or a group such as a cola in several sizes. */
export enum EProductKinds {
  GROUP = 'GROUP',
  PRODUCT = 'PRODUCT',
}

/** Only the sandbox uses this. */
export enum EProductType {
  PRODUCT = 'PRODUCT',
}

export enum EProductTagValues {
  DRINK_CARRIER = 'DRINK_CARRIER',
  DRINK = 'DRINK',
  KIDS_ITEM = 'KIDS_ITEM',
}

/** Values of a product's `bogoType`. */
export enum EBogoTypes {
  BOGO = 'BOGO',
  /** The second portion costs half the price. */
  BOGO50 = 'BOGO50',
  /** Six pieces for free, such as chicken wings. */
  BOG6 = 'BOG6',
}

/** To recognize condiments, use `isProductACondiment`. */
export enum FIXED_PRODUCT_GROUP_NAMES {
  CONDIMENTS = 'condiments',
}

export enum EProductsSizeGroupKeys {
  /** If a dish has this size, ZAQ's size buttons show product names ("Burger"), not sizes ("Large"). */
  SIZE_GROUP_9999 = '9999',
}
