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
  /** The regular amount of an ingredient that the dish doesn't contain by default. */
  ADD = 'ADD',
  EXTRA = 'EXTRA',
  /** Less than the regular amount. */
  EASY = 'EASY',
  NO = 'NO',
}

/** For discount requests, where `ADD` marks modifiers that cost extra. Amounts are in `ActionCodes`. */
export enum ActionCodeType {
  ADD = 'ADD',
}

/** Part of a sauce's product id: "TEXAS-EMBER-RG" is the regular sauce. */
export enum SauceModType {
  RG = 'RG',
  EX = 'EX',
  OS = 'OS',
}

/** Only the default type. The names of the others are in the menu. */
export enum EWingTypes {
  MIXED = 'Mixed',
}

/** Only the default crispiness. The names of the others are in the menu. */
export enum ECrispyTypes {
  REGULAR = 'Regular',
}
