/*
 * Shows only the calories of a bag item, by passing no price to the formatter, and renders nothing
 * if the resulting text is empty.
 */
import { ParagraphHint } from '@corvane/ui-kit';
import { type Calories, createPriceCaloriesString } from '../../utils/product/priceAndCalories';

export function BagItemCaloriesRow({ calories }: { calories: Calories }) {
  const text = createPriceCaloriesString(undefined, calories);
  if (!text) return null;

  return (
    <ParagraphHint testID="bag item container-cal" color="grey.6">
      {text}
    </ParagraphHint>
  );
}
