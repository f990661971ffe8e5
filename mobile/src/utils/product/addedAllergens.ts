import {
  ActionCodes,
  isPredefinedModifier,
  type MenuProducts,
  type ModifierGroup,
  type SelectedModifierGroup,
} from '@corvane/core';
import { getFlatModifiers } from '../bag/lineContents';
import { getIntensityModifierByActionCode } from './modifierItems';

/** A level such as "extra" may leave this to its ingredient. */
function statementOn(id: string, ingredientId: string | undefined, products: MenuProducts): string[] {
  const own = products[id];
  const ingredient = products[ingredientId ?? ''];
  const statement = own?.nutritionData?.allergicInformation || ingredient?.nutritionData?.allergicInformation;
  return statement ? [`${own?.displayName || ingredient?.displayName}: ${statement}`] : [];
}

/**
 * What the menu says of the allergens in each choice that doesn't come with the dish anyway, such as "Garlic Mayo: Contains:
 * Egg". `groups` are the dish's own.
 */
export function addedAllergens(
  groups: readonly ModifierGroup[] = [],
  selection: readonly SelectedModifierGroup[] = [],
  products: MenuProducts = {},
): string[] {
  const statements = selection.flatMap((chosen) => {
    const items = groups.find(({ productGroupId }) => productGroupId === chosen.productId)?.modifierItems ?? [];
    return getFlatModifiers([chosen]).flatMap(({ productId, quantity, modifierGroups }) => {
      const item = items.find((entry) =>
        [entry, ...(entry.modifierItems ?? [])].some(({ modifierProductId }) => modifierProductId === productId),
      );
      const refusal = getIntensityModifierByActionCode(item?.modifierItems, ActionCodes.NO);
      if (quantity === 0 || refusal?.modifierProductId === productId) return [];
      // Only what comes with the dish has a level for leaving it out.
      const isIncluded = !!refusal || (!!item && isPredefinedModifier(item));
      return [
        ...(isIncluded ? [] : statementOn(productId, item?.modifierProductId, products)),
        ...addedAllergens(products[productId]?.modifiers, modifierGroups, products),
      ];
    });
  });
  return [...new Set(statements)];
}
