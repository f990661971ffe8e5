import { SODIUM_STRING } from '../../domain/constants/nutrition';
import type { MenuProduct, NutritionalFact } from '../../domain/records/menu';

/** Converts "totalFat", "TOTAL_FAT" and "Total fat" to "total fat". */
const wordForm = (text = '') =>
  text
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .replace(/[^\p{L}\d]+/gu, ' ')
    .trim()
    .toLowerCase();

export const retrieveSelectedNutrientData = (facts: readonly NutritionalFact[] | undefined, nutrient: string) =>
  facts?.find(({ name }) => wordForm(name).includes(wordForm(nutrient)));

/** Converts "2,450 mg" to 2450. Returns `NaN` if there is no number. */
export const milligramsIn = (value: string | number = ''): number =>
  Number.parseFloat(String(value).replace(/^\D+|,/g, ''));

/** In milligrams. Unknown values count as 0, because `NaN` would hide the sodium warning for a whole meal. */
export const sodiumOf = (product?: Pick<MenuProduct, 'nutritionData'> | null): number =>
  milligramsIn(retrieveSelectedNutrientData(product?.nutritionData?.nutritionalFacts, SODIUM_STRING)?.value) || 0;

/** `warnings.area` can be a city whose law requires a warning. */
export const getSodiumWarningForArea = <Item extends { type?: string }>(warnings?: {
  items?: readonly Item[];
  area?: string;
}): Item | undefined => warnings?.items?.find(({ type }) => type === warnings.area);
