/** The name of sodium for `retrieveSelectedNutrientData`. The menu's own name can differ, such as "Sodium (mg)". */
export const SODIUM_STRING = 'sodium';
