import type { SelectedModifierGroup } from '@corvane/core';
import { NutritionInfo, type NutritionInfoProps } from '@corvane/ui-kit';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { allergensOfChoices } from '../../utils/product/allergensOfChoices';

/** A product with the customer's choices. */
export type Dish = { productId?: string; modifierGroups?: SelectedModifierGroup[] };

/** Returns a product's nutrition facts and allergens, including the allergens of the customer's choices. */
function useNutrition(productId: string | undefined, dishes: readonly Dish[]) {
  const { name, nutritionData } = useAppSelector(select.product.nutritionDataById(productId));
  const products = useAppSelector(select.menu.products);
  // Add the allergens of the choices, because the menu's statement about the product doesn't include all of them.
  const ofChoices = dishes.flatMap(({ modifierGroups }) =>
    allergensOfChoices(products[productId ?? '']?.modifiers, modifierGroups, products),
  );
  return {
    name,
    allergensInfo: [...new Set([nutritionData?.allergicInformation, ...ofChoices])].filter(Boolean).join('\n'),
    nutritionalFacts: nutritionData?.nutritionalFacts,
  };
}

/** A nutrition panel with the product's name as title. */
const NutritionInfoWrapper = ({ productId, dishes }: { productId?: string; dishes: Dish[] }) => (
  <NutritionInfo shouldUseFancyDesign {...useNutrition(productId, dishes)} />
);

/** Shows a `NutritionInfo` for the product, and one for each product in `childItems`, such as the items of a combo. */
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
      // With `childItems`, hide the text that says that there are no nutrition facts. The items' facts follow below.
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
