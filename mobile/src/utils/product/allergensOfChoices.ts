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

/** If "extra cheese" has no statement, returns the statement on cheese. */
function statementOn(id: string, ingredientId: string | undefined, products: MenuProducts): string[] {
  const own = products[id];
  const ingredient = products[ingredientId ?? ''];
  const statement = own?.nutritionData?.allergicInformation || ingredient?.nutritionData?.allergicInformation;
  return statement ? [`${own?.displayName || ingredient?.displayName}: ${statement}`] : [];
}

/** For example, "Garlic Mayo: Contains: Egg". Includes default modifiers, which the dish's own statement may omit. */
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

  // Without "extra cheese" or "no cheese", the dish contains regular cheese.
  const ofRegular = groups.flatMap((group, index) =>
    (group.modifierItems ?? []).flatMap((item) => {
      // The menu may send 0 as an ingredient's default quantity, but the dish may still contain the ingredient.
      const isInRecipe = group.modifierGroupType === EModifierGroupType.RECIPE || isRecipe(group, index);
      const isIncluded = isInRecipe || isPredefinedModifier(item);
      const isRegular = item.modifierItems?.length && !item.modifierItems.some(isChosen);
      return isIncluded && isRegular ? statementOn(item.modifierProductId, undefined, products) : [];
    }),
  );
  return [...new Set([...ofChosen, ...ofRegular])].sort();
}
