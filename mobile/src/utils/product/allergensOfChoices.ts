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

/** A level such as "extra" may leave this to its ingredient. */
function statementOn(id: string, ingredientId: string | undefined, products: MenuProducts): string[] {
  const own = products[id];
  const ingredient = products[ingredientId ?? ''];
  const statement = own?.nutritionData?.allergicInformation || ingredient?.nutritionData?.allergicInformation;
  return statement ? [`${own?.displayName || ingredient?.displayName}: ${statement}`] : [];
}

/**
 * What the menu says of the allergens in each choice, such as "Garlic Mayo: Contains: Egg". `groups` are the dish's own. What comes with
 * the dish is named too, because the menu's statement on a dish may leave out its usual dip or bun. Without a selection the dish is as it
 * comes.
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

  // Cheese that can be had easy, extra or not at all comes with the dish while none of these is chosen.
  const ofRegular = groups.flatMap((group, index) =>
    (group.modifierItems ?? []).flatMap((item) => {
      // Of a recipe that also asks for a choice, rather too much is named than too little.
      const isInRecipe = group.modifierGroupType === EModifierGroupType.RECIPE || isRecipe(group, index);
      const isIncluded = isInRecipe || isPredefinedModifier(item);
      const isRegular = item.modifierItems?.length && !item.modifierItems.some(isChosen);
      return isIncluded && isRegular ? statementOn(item.modifierProductId, undefined, products) : [];
    }),
  );
  return [...new Set([...ofChosen, ...ofRegular])].sort();
}
