import type { SelectedModifierGroup } from '@corvane/core';
import { NutritionInfo, type NutritionInfoProps } from '@corvane/ui-kit';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { allergensOfChoices } from '../../utils/product/allergensOfChoices';

export type Dish = { productId?: string; modifierGroups?: SelectedModifierGroup[] };

/**
 * The facts of one product. The menu's statement on its allergens doesn't cover all choices, so each of them has a line of its own, for
 * whichever of the dishes it was made.
 */
function useNutrition(productId: string | undefined, dishes: readonly Dish[]) {
  const { name, nutritionData } = useAppSelector(select.product.nutritionDataById(productId));
  const products = useAppSelector(select.menu.products);
  const ofChoices = dishes.flatMap(({ modifierGroups }) =>
    allergensOfChoices(products[productId ?? '']?.modifiers, modifierGroups, products),
  );
  return {
    name,
    allergensInfo: [...new Set([nutritionData?.allergicInformation, ...ofChoices])].filter(Boolean).join('\n'),
    nutritionalFacts: nutritionData?.nutritionalFacts,
  };
}

/** A nutrition panel that is titled with its product's name. */
const NutritionInfoWrapper = ({ productId, dishes }: { productId?: string; dishes: Dish[] }) => (
  <NutritionInfo shouldUseFancyDesign {...useNutrition(productId, dishes)} />
);

/** The nutrition block of a product, or of a combo with one panel inside for each of its items. */
export function NutritionInfos({
  productId,
  modifierGroups,
  childItems = [],
  ...panel
}: NutritionInfoProps & Dish & { childItems?: Dish[] }) {
  const { allergensInfo, nutritionalFacts } = useNutrition(productId, [{ modifierGroups }]);
  const itemIds = [...new Set(childItems.map((item) => item.productId))];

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
            <NutritionInfoWrapper key={id} productId={id} dishes={childItems.filter((item) => item.productId === id)} />
          ))
        : null}
    </NutritionInfo>
  );
}
