import { SODIUM_STRING } from '../../domain/constants/nutrition';
import type { MenuProduct, NutritionalFact } from '../../domain/records/menu';

/** "totalFat", "TOTAL_FAT" and "Total fat" are all "total fat". */
const wordForm = (text = '') =>
  text
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .replace(/[^\p{L}\d]+/gu, ' ')
    .trim()
    .toLowerCase();

export const retrieveSelectedNutrientData = (facts: readonly NutritionalFact[] | undefined, nutrient: string) =>
  facts?.find(({ name }) => wordForm(name).includes(wordForm(nutrient)));

/** Editors write 2450, "2450mg" and "2,450 mg". A dot is the decimal point. Not a number, if the value names none. */
export const milligramsIn = (value: string | number = ''): number =>
  Number.parseFloat(String(value).replace(/^\D+|,/g, ''));

/** In milligrams. A value that can't be read adds nothing, so that it never hides the warning for the rest of a meal. */
export const sodiumOf = (product?: Pick<MenuProduct, 'nutritionData'> | null): number =>
  milligramsIn(retrieveSelectedNutrientData(product?.nutritionData?.nutritionalFacts, SODIUM_STRING)?.value) || 0;

export const getSodiumWarningForArea = <Item extends { type?: string }>(warnings?: {
  items?: readonly Item[];
  area?: string;
}): Item | undefined => warnings?.items?.find(({ type }) => type === warnings.area);
