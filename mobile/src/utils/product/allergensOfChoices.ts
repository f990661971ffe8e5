import {
  collectProductSelectedModifiers,
  createAllItemsCollection,
  EModifierGroupType,
  isPredefinedModifier,
  type MenuProducts,
  type ModifierGroup,
  type ModifierItem,
  type SelectedModifierGroup,
} from '@corvane/core';
import { getFlatModifiers } from '../bag/lineContents';
import { isRecipe } from './recipe';
import { isRemovalModifier } from './selectionAvailability';

/**
 * Returns the menu's allergen statement on a choice. If an intensity such as "extra" has none of its own, the statement
 * on its ingredient is used.
 */
function statementOn(id: string, ingredientId: string | undefined, products: MenuProducts): string[] {
  const own = products[id];
  const ingredient = products[ingredientId ?? ''];
  const statement = own?.nutritionData?.allergicInformation || ingredient?.nutritionData?.allergicInformation;
  return statement ? [`${own?.displayName || ingredient?.displayName}: ${statement}`] : [];
}

/**
 * Returns the menu's allergen statements on the modifiers that a dish contains, such as "Garlic Mayo: Contains: Egg".
 * Default modifiers are included, because the menu's statement on the dish itself may leave out its default dip or bun.
 * `groups` are the dish's modifier groups. Without a `selection`, the defaults count as chosen.
 */
export function allergensOfChoices(
  groups: readonly ModifierGroup[] = [],
  selection: readonly SelectedModifierGroup[] = collectProductSelectedModifiers(groups),
  products: MenuProducts = {},
): string[] {
  const chosen = getFlatModifiers(selection).filter(({ quantity }) => quantity > 0);
  const isChosen = ({ modifierProductId }: ModifierItem) =>
    chosen.some(({ productId }) => productId === modifierProductId);
  const items = createAllItemsCollection(groups);

  const ofChosen = chosen.flatMap(({ productId, modifierGroups }) => {
    if (isRemovalModifier(productId, products)) return [];
    const isLevel = (level: ModifierItem) => level.modifierProductId === productId;
    const ingredient = items.find(({ modifierItems }) => modifierItems?.some(isLevel));
    return [
      ...statementOn(productId, ingredient?.modifierProductId, products),
      ...allergensOfChoices(products[productId]?.modifiers, modifierGroups, products),
    ];
  });

  // If an ingredient has intensities, such as "easy", "extra" and "no" for cheese, and none of them is chosen, the dish
  // contains the regular amount.
  const ofRegular = groups.flatMap((group, index) =>
    (group.modifierItems ?? []).flatMap((item) => {
      // In a recipe, this applies to every ingredient, even if the customer has to choose among them. It is safer to
      // name too many allergens than too few.
      const isInRecipe = group.modifierGroupType === EModifierGroupType.RECIPE || isRecipe(group, index);
      const isIncluded = isInRecipe || isPredefinedModifier(item);
      const isRegular = item.modifierItems?.length && !item.modifierItems.some(isChosen);
      return isIncluded && isRegular ? statementOn(item.modifierProductId, undefined, products) : [];
    }),
  );
  return [...new Set([...ofChosen, ...ofRegular])].sort();
}
