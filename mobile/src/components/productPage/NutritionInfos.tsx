import type { SelectedModifierGroup } from '@corvane/core';
import { NutritionInfo, type NutritionInfoProps } from '@corvane/ui-kit';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { allergensOfChoices } from '../../utils/product/allergensOfChoices';

export type Dish = { productId?: string; modifierGroups?: SelectedModifierGroup[] };
type PanelProps = NutritionInfoProps & Dish;

/** The menu's statement on the dish doesn't cover all of its choices, so each of them has a line of its own. */
function useNutrition({ productId, modifierGroups }: Dish) {
  const { name, nutritionData } = useAppSelector(select.product.nutritionDataById(productId));
  const products = useAppSelector(select.menu.products);
  const ofChoices = allergensOfChoices(products[productId ?? '']?.modifiers, modifierGroups, products);
  return {
    name,
    allergensInfo: [nutritionData?.allergicInformation, ...ofChoices].filter(Boolean).join('\n'),
    nutritionalFacts: nutritionData?.nutritionalFacts,
  };
}

/** A nutrition panel that is titled with its product's name. */
function NutritionInfoWrapper({ productId, modifierGroups, ...panel }: PanelProps) {
  return <NutritionInfo {...panel} {...useNutrition({ productId, modifierGroups })} />;
}

/** The nutrition block of a product, or of a combo with one panel inside for each of its items. */
export function NutritionInfos({
  productId,
  modifierGroups,
  childItems = [],
  ...panel
}: PanelProps & { childItems?: Dish[] }) {
  const { allergensInfo, nutritionalFacts } = useNutrition({ productId, modifierGroups });
  const itemIds = [...new Set(childItems.map((item) => item.productId))];
  const choicesFor = (itemId?: string) =>
    childItems.flatMap((item) => (item.productId === itemId ? (item.modifierGroups ?? []) : []));

  return (
    <NutritionInfo
      {...panel}
      allergensInfo={allergensInfo}
      nutritionalFacts={nutritionalFacts}
      // A combo has no facts of its own, which is not worth saying above those of its items.
      {...(itemIds.length > 0 && { shouldShowEmptyNutritionFactsStr: false })}
    >
      {itemIds.length > 0
        ? itemIds.map((id) => (
            <NutritionInfoWrapper key={id} productId={id} modifierGroups={choicesFor(id)} shouldUseFancyDesign />
          ))
        : null}
    </NutritionInfo>
  );
}
