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

/** How much of an ingredient the customer wants: the values in `ModifierItem.actionCodes`. */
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
 * In `Mervos`'s discount requests, `ADD` marks optional modifiers that cost extra. For the amount of an ingredient, use
 * `ActionCodes`.
 */
export enum ActionCodeType {
  ADD = 'ADD',
}

/**
 * The variants of a sauce modifier: regular, extra or on the side. The letters are a part of the sauce's product id,
 * such as "TEXAS-EMBER-RG" for a regular sauce.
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
