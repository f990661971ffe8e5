import type { NutritionData } from '@corvane/core/domain';

// The amount of each nutrient per calorie, for savory and for sweet dishes.
const NUTRIENTS: [name: string, savoury: number, sweet: number][] = [
  ['Total Fat (g)', 0.052, 0.015],
  ['Saturated Fat (g)', 0.017, 0.009],
  ['Cholesterol (mg)', 0.15, 0.04],
  // High enough that some savory dishes exceed 2300 mg, the limit for the app's sodium warning.
  ['Sodium (mg)', 2.56, 0.4],
  ['Total Carbohydrates (g)', 0.08, 0.2],
  ['Sugars (g)', 0.012, 0.17],
  ['Protein (g)', 0.053, 0.016],
];

const SWEET_KINDS = ['Drink', 'Shake', 'Dessert'];

export function nutritionOf(calories: number, kind: string, allergens: (string | undefined)[]): NutritionData {
  const contained = new Set(allergens.flatMap((list) => list?.split(', ') ?? []));
  return {
    calories: String(Math.round(calories)),
    nutritionalFacts: NUTRIENTS.map(([name, savoury, sweet]) => ({
      name,
      value: String(Math.round(calories * (SWEET_KINDS.includes(kind) ? sweet : savoury))),
    })),
    allergicInformation: contained.size > 0 ? `Contains: ${[...contained].sort().join(', ')}` : '',
  };
}
