import { NutritionGuideButton } from '../../../components/productPage/NutritionGuideButton';
import { NutritionInfos } from '../../../components/productPage/NutritionInfos';
import type { DealStepItem } from './dealStepItem';

type Props = { items: DealStepItem[]; isMultistepDeal: boolean };

export function DealNutritionInfo({ items, isMultistepDeal }: Props) {
  const dishes = items.map(({ id, selectedModifiers }) => ({ productId: id, modifierGroups: selectedModifiers }));

  return isMultistepDeal ? (
    <>
      <NutritionInfos childItems={dishes} />
      <NutritionGuideButton />
    </>
  ) : (
    <>
      <NutritionGuideButton />
      <NutritionInfos {...dishes.at(-1)} />
    </>
  );
}
