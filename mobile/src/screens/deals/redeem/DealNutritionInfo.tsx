/*
 * Lists the nutrition facts of the chosen items: every item for a deal with several steps,
 * otherwise just the last one.
 */
import { NutritionGuideButton } from '../../../components/productPage/NutritionGuideButton';
import { type Dish, NutritionInfos } from '../../../components/productPage/NutritionInfos';
import type { DealStepItem } from './dealStepItem';

type Props = { items: DealStepItem[]; isMultistepDeal: boolean };

const dishOf = ({ id, selectedModifiers }: DealStepItem) => ({ productId: id, modifierGroups: selectedModifiers });

export function DealNutritionInfo({ items, isMultistepDeal }: Props) {
  // An empty list gives undefined, and spreading that below adds no props.
  const chosen = items.at(-1);

  // An item with child items, such as a combo, is replaced by its children.
  return isMultistepDeal ? (
    <>
      <NutritionInfos childItems={items.flatMap<Dish>((item) => item.childItems ?? [dishOf(item)])} />
      <NutritionGuideButton />
    </>
  ) : (
    <>
      <NutritionGuideButton />
      <NutritionInfos {...(chosen && dishOf(chosen))} childItems={chosen?.childItems} />
    </>
  );
}
