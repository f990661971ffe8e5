import {
  collectProductSelectedModifiers,
  createAllItemsCollection,
  type MenuProducts,
  type ModifierGroup,
  type SelectedModifierGroup,
} from '@corvane/core';
import { getFlatModifiers } from '../bag/lineContents';
import { isRefusal } from './selectionAvailability';

/** A level such as "extra" may leave this to its ingredient. */
function statementOn(id: string, ingredientId: string | undefined, products: MenuProducts): string[] {
  const own = products[id];
  const ingredient = products[ingredientId ?? ''];
  const statement = own?.nutritionData?.allergicInformation || ingredient?.nutritionData?.allergicInformation;
  return statement ? [`${own?.displayName || ingredient?.displayName}: ${statement}`] : [];
}

/**
 * What the menu says of the allergens in each choice, such as "Garlic Mayo: Contains: Egg". `groups` are the dish's own. A choice that
 * comes with the dish is named too, because the menu's statement on a dish may leave out its usual dip or bun. Without a selection the dish
 * is as it comes.
 */
export function allergensOfChoices(
  groups: readonly ModifierGroup[] = [],
  selection: readonly SelectedModifierGroup[] = collectProductSelectedModifiers(groups),
  products: MenuProducts = {},
): string[] {
  const items = createAllItemsCollection(groups);
  const statements = getFlatModifiers(selection).flatMap(({ productId, quantity, modifierGroups }) => {
    if (quantity === 0 || isRefusal(productId, products)) return [];
    const ingredient = items.find(({ modifierItems }) =>
      modifierItems?.some((level) => level.modifierProductId === productId),
    );
    return [
      ...statementOn(productId, ingredient?.modifierProductId, products),
      ...allergensOfChoices(products[productId]?.modifiers, modifierGroups, products),
    ];
  });
  return [...new Set(statements)].sort();
}
