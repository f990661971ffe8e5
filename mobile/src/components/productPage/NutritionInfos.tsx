/*
 * Shows a product's nutrition facts and allergens, with a nested panel for each distinct child
 * item. `useNutrition` reads one product's data from the state and adds the allergens of the
 * modifiers chosen in the given dishes. The outer panel passes its own choices as a single dish,
 * while a nested panel passes the child items that share its product id.
 */
import type { SelectedModifierGroup } from '@corvane/core';
import { NutritionInfo, type NutritionInfoProps } from '@corvane/ui-kit';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { allergensOfChoices } from '../../utils/product/allergensOfChoices';

export type Dish = { productId?: string; modifierGroups?: SelectedModifierGroup[] };

function useNutrition(productId: string | undefined, dishes: readonly Dish[]) {
  const { name, nutritionData } = useAppSelector(select.product.nutritionDataById(productId));
  const products = useAppSelector(select.menu.products);
  // The menu's statement about the product doesn't include all allergens of the choices.
  const ofChoices = dishes.flatMap(({ modifierGroups }) =>
    allergensOfChoices(products[productId ?? '']?.modifiers, modifierGroups, products),
  );
  // The `Set` removes only statements that are exactly equal. Missing ones are filtered out before
  // joining, so they leave no blank lines.
  return {
    name,
    allergensInfo: [...new Set([nutritionData?.allergicInformation, ...ofChoices])].filter(Boolean).join('\n'),
    nutritionalFacts: nutritionData?.nutritionalFacts,
  };
}

const NutritionInfoWrapper = ({ productId, dishes }: { productId?: string; dishes: Dish[] }) => (
  <NutritionInfo shouldUseFancyDesign {...useNutrition(productId, dishes)} />
);

/** `childItems` are a combo's items, for example. Each item gets its own `NutritionInfo`. */
export function NutritionInfos({
  productId,
  modifierGroups,
  childItems = [],
  ...panel
}: NutritionInfoProps & Dish & { childItems?: Dish[] }) {
  const { allergensInfo, nutritionalFacts } = useNutrition(productId, [{ modifierGroups }]);
  // For child items with the ids A, A and B there are two panels, and the one for A combines the
  // allergens of both dishes' choices.
  const itemIds = [...new Set(childItems.map((item) => item.productId))];

  // `panel` is spread first, so the calculated allergens and facts win over those in the caller's
  // props.
  return (
    <NutritionInfo
      {...panel}
      allergensInfo={allergensInfo}
      nutritionalFacts={nutritionalFacts}
      // The items' nutrition facts follow below, so don't say that there are none.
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
