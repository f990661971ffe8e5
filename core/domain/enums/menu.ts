/** The type of the menu, which some requests must name. There is only one: the menu for all day. */
export enum EMenuTypes {
  ALLDAY = 'ALLDAY',
}

/** The stored data that the back end can declare stale (`ClearCacheResponse`). */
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

/** The names of the parts of a combo. */
export enum EComboSectionType {
  ENTREE = 'ENTREE',
  SIDE = 'Side',
  DRINK = 'Drink',
}

/** The values of a product's `productKind`. `CONDIMENTS` is also used as the `listName` of condiments in the bag. */
export enum EProductKind {
  PRODUCT = 'PRODUCT',
  /** Also the `displayName` of the part of a combo for which the customer chooses a side. */
  SIDE = 'Side',
  SAUCE = 'SAUCE',
  ADD_TOPPINGS = 'ADD_TOPPINGS',
  ADD_SAUCES = 'ADD_SAUSES',
  CONDIMENTS = 'CONDIMENTS',
}

/** Whether an option for a part of a combo, such as its drink, is a single product or a group of products. */
export enum EProductKinds {
  GROUP = 'GROUP',
  PRODUCT = 'PRODUCT',
}

/** The value of a product's `productType`. */
export enum EProductType {
  PRODUCT = 'PRODUCT',
}

/** The values of a product's `tags`. */
export enum EProductTagValues {
  DRINK_CARRIER = 'DRINK_CARRIER',
  DRINK = 'DRINK',
  KIDS_ITEM = 'KIDS_ITEM',
}

/**
 * The buy-one-get-one promotions that a product's `bogoType` can name. In `BOGO50`, the second one costs half, and in
 * `BOG6`, the customer gets six free pieces.
 */
export enum EBogoTypes {
  BOGO = 'BOGO',
  BOGO50 = 'BOGO50',
  BOG6 = 'BOG6',
}

/**
 * Values of a product's `productKind`, in lower case. Convert the product's own `productKind` to lower case before you
 * compare it with these.
 */
export enum FIXED_PRODUCT_GROUP_NAMES {
  CONDIMENTS = 'condiments',
}

/** The ids of size groups that the app treats in a special way. */
export enum EProductsSizeGroupKeys {
  /**
   * If a product has a size of this group, its sizes are listed by their own `displayName`s, not by names such as
   * "Large".
   */
  SIZE_GROUP_9999 = '9999',
}
