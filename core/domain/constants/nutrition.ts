/**
 * With this name, `retrieveSelectedNutrientData` finds sodium. The name in the menu can differ, such as "Sodium (mg)".
 */
export const SODIUM_STRING = 'sodium';
