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

/** How much of an ingredient the customer wants. */
export enum ActionCodes {
  REGULAR = 'REGULAR',
  ADD = 'ADD',
  EXTRA = 'EXTRA',
  EASY = 'EASY',
  NO = 'NO',
}

/** The `actionCode` of an optional modifier with a price: see `markPaidAdditions`. */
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

/** The `displayName` of the default type of wings. */
export enum EWingTypes {
  MIXED = 'Mixed',
}

/** The `displayName` of the default crispiness. */
export enum ECrispyTypes {
  REGULAR = 'Regular',
}
