import type { NutritionalFact } from '../../domain/records/menu';

/** "totalFat", "TOTAL_FAT" and "Total fat" are all "total fat". */
const wordForm = (text = '') =>
  text
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .replace(/[^\p{L}\d]+/gu, ' ')
    .trim()
    .toLowerCase();

export const retrieveSelectedNutrientData = (facts: readonly NutritionalFact[] | undefined, nutrient: string) =>
  facts?.find(({ name }) => wordForm(name).includes(wordForm(nutrient)));

export const getSodiumWarningForArea = <Item extends { type?: string }>(warnings?: {
  items?: readonly Item[];
  area?: string;
}): Item | undefined => warnings?.items?.find(({ type }) => type === warnings.area);
