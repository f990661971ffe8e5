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

export enum ActionCodeType {
  ADD = 'ADD',
}

/** The parts of a sauce's product id that mean: regular, extra, on the side. `sauceVariantOf` reads them. */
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
