/** The type of the menu, which some requests must name. There is only one: the menu for all day. */
export enum EMenuTypes {
  ALLDAY = 'ALLDAY',
}

/** The data in the app's storage that the back end can declare stale (`ClearCacheResponse`). */
export enum ECacheTypes {
  menu = 'menu',
}

/** The areas whose law demands a warning on salty dishes. */
export enum SodiumWarningAreaEnum {
  Philadelphia = 'Philadelphia',
  NYC = 'NYC',
}

/** The names of the sodium warning's icons, as the back end sends them. */
export enum SodiumWarningIconEnum {
  Philadelphia = 'Philadelphia SW Icon',
  NYC = 'NYC SW ICON',
}

/**
 * Some of the names (`displayName`) that a combo's parts can have. Analytics recognizes the side and the drink by these
 * names.
 */
export enum EComboSectionType {
  ENTREE = 'ENTREE',
  SIDE = 'Side',
  DRINK = 'Drink',
}

/**
 * Except for `SIDE`, these are some of the values that a product's `productKind` can have. Dishes can have others, such
 * as "Burger". For the `kind` of a combo's option, use `EProductKinds` (with "s").
 */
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

/**
 * Whether a combo's option is one product or a group, such as a cola in several sizes. `EProductKind` (without "s") is
 * for a product's `productKind`.
 */
export enum EProductKinds {
  GROUP = 'GROUP',
  PRODUCT = 'PRODUCT',
}

/**
 * The `productType` of the menu's products. Only the sandbox uses this value, because the app ignores `productType` at
 * present.
 */
export enum EProductType {
  PRODUCT = 'PRODUCT',
}

/** The tags of products that the app treats in a special way, such as drink carriers. */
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

/**
 * The `productKind` of condiments, in lower case. To recognize condiments, use `isProductACondiment`, which ignores
 * upper and lower case.
 */
export enum FIXED_PRODUCT_GROUP_NAMES {
  CONDIMENTS = 'condiments',
}

/** The size ids with a special meaning. */
export enum EProductsSizeGroupKeys {
  /** If a dish has this size, ZAQ's size buttons show product names ("Burger"), not sizes ("Large"). */
  SIZE_GROUP_9999 = '9999',
}
