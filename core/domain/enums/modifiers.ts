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

/** The intensity of an ingredient. */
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

/** Markers in a sauce's product id: regular, extra, on the side. `sauceVariantOf` reads them. */
export enum SauceModType {
  RG = 'RG',
  EX = 'EX',
  OS = 'OS',
}

/** Compared with a modifier's display name. */
export enum EWingTypes {
  MIXED = 'Mixed',
}

/** Compared with a modifier's display name. */
export enum ECrispyTypes {
  REGULAR = 'Regular',
}
