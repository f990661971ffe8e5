/** What the customer chooses in a modifier group, such as the sauces or the type of wings. */
export enum EModifierGroupType {
  SELECTIONS = 'Selections',
  SAUCES = 'Sauces',
  MODIFICATIONS = 'Modifications',
  EXTRAS = 'Extras',
  WINGTYPE = 'WingType',
  CRISPYTYPE = 'CrispyType',
  RECIPE = 'Recipe',
  DRINKS = 'DRINKS',
  EXTRASAUCE = 'ExtraSauce',
}

/** How much of an ingredient the customer wants: the values of a modifier's `actionCode`. */
export enum ActionCodes {
  REGULAR = 'REGULAR',
  /** The regular amount of an ingredient that the dish doesn't contain by default. */
  ADD = 'ADD',
  EXTRA = 'EXTRA',
  /** Less than the regular amount. */
  EASY = 'EASY',
  NO = 'NO',
}

/**
 * The `actionCode` that `markPaidAdditions` sets in discount requests. Elsewhere, use `ActionCodes`, which contains all
 * values.
 */
export enum ActionCodeType {
  ADD = 'ADD',
}

/**
 * The letters in a sauce's product id that name its variant: regular, extra or on the side. For example,
 * "TEXAS-EMBER-RG" is a regular sauce.
 */
export enum SauceModType {
  RG = 'RG',
  EX = 'EX',
  OS = 'OS',
}

/** The `displayName` of the default type of wings. The names of the other types are only in the menu. */
export enum EWingTypes {
  MIXED = 'Mixed',
}

/** The `displayName` of the default crispiness of wings. The names of the other levels are only in the menu. */
export enum ECrispyTypes {
  REGULAR = 'Regular',
}
