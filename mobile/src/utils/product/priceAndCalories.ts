import { inDollars } from '@corvane/format';
import { t } from '../../locales/t';

type Price = number | string | null | undefined;
export type Calories = number | string | { min?: number | string; max?: number | string } | null | undefined;

const SEPARATOR = ' • ';

function priceText(price: Price, prefix: string): string | undefined {
  if (!price) return undefined;
  return typeof price === 'string' ? `${prefix} ${price}` : `${prefix}${inDollars(price)}`;
}

function caloriesText(calories: Calories, isDoubled: boolean): string | undefined {
  if (calories === undefined || calories === null || calories === '') return undefined;
  if (typeof calories === 'object') {
    const { min, max } = calories;
    if (min === undefined || max === undefined) return undefined;
    return t('components.priceCaloriesString.withRange', { min, max });
  }
  const count = Number(calories) * (isDoubled ? 2 : 1);
  return Number.isNaN(count) ? undefined : t('components.priceCaloriesString.withCount', { count });
}

type Wording = {
  pricePrefix?: string;
  /** For a two-for-one product. Has no effect on a range of calories (`min` to `max`). */
  isDoubleCalories?: boolean;
  /** For example, "Calories may vary". Not shown if the calories are unknown. */
  warnText?: string;
  /** Shown if the calories are unknown. */
  emptyCaloriesText?: string;
};

/** A text is `undefined` if there is nothing to show. */
export function getPriceCaloriesStrings(
  price: Price,
  calories: Calories,
  { pricePrefix = '', isDoubleCalories = false, warnText, emptyCaloriesText }: Wording = {},
) {
  const knownCalories = caloriesText(calories, isDoubleCalories);
  return {
    priceString: priceText(price, pricePrefix),
    caloriesString: knownCalories || emptyCaloriesText || undefined,
    caloriesWarnText: (knownCalories && warnText) || undefined,
  };
}

export const compactPriceAndCalories = (price?: string, calories?: string, warnText?: string, separator = SEPARATOR) =>
  [price, calories, warnText].filter(Boolean).join(separator);

/** For example, "$3.50 • 250 cal". */
export function createPriceCaloriesString(
  price: Price,
  calories: Calories,
  { separator = SEPARATOR, ...wording }: Wording & { separator?: string } = {},
): string {
  const texts = getPriceCaloriesStrings(price, calories, wording);
  return compactPriceAndCalories(texts.priceString, texts.caloriesString, texts.caloriesWarnText, separator);
}
