export enum EMenuTypes {
  ALLDAY = 'ALLDAY',
}

/** The data in the app's storage that the back end can declare stale (`ClearCacheResponse`). */
export enum ECacheTypes {
  menu = 'menu',
}

export enum SodiumWarningAreaEnum {
  Philadelphia = 'Philadelphia',
  NYC = 'NYC',
}

/** The names of the sodium warning's icons, as the back end sends them. */
export enum SodiumWarningIconEnum {
  Philadelphia = 'Philadelphia SW Icon',
  NYC = 'NYC SW ICON',
}

/** The `displayName`s by which analytics recognizes a combo's side and drink. */
export enum EComboSectionType {
  ENTREE = 'ENTREE',
  SIDE = 'Side',
  DRINK = 'Drink',
}

/** Some values of `productKind`. Dishes can have others, such as "Burger". Not to be confused with `EProductKinds`. */
export enum EProductKind {
  PRODUCT = 'PRODUCT',
  /** Used for the `displayName` of a combo's part, not for a `productKind`. */
  SIDE = 'Side',
  SAUCE = 'SAUCE',
  ADD_TOPPINGS = 'ADD_TOPPINGS',
  ADD_SAUCES = 'ADD_SAUSES',
  /** Condiments, such as ketchup. Their lines in the bag can also have this value as their `listName`. */
  CONDIMENTS = 'CONDIMENTS',
}

/** Whether a combo's option is one product, or a group such as a cola in several sizes. */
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

/** The buy-one-get-one promotions that a product's `bogoType` can name. */
export enum EBogoTypes {
  BOGO = 'BOGO',
  /** The second portion costs half the price. */
  BOGO50 = 'BOGO50',
  /** The customer buys one portion, and gets six pieces for free, such as chicken wings. */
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
